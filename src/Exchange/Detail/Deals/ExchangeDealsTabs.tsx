export const ExchangeDealsTabsContainer = () => null;
