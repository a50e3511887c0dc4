export { CreateOfferScreen as ChangeOfferScreen } from './CreateOfferScreen';
