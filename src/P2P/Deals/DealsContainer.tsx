export const DealsContainer = () => null;
