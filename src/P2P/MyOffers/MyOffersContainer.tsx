export const MyOffersContainer = () => null;
