import { PlainScreen } from '@/components/PlainScreen';

export const EditPersonalDataContainer = () => <PlainScreen title="pesonalDate.changePersonalDetails" />;
