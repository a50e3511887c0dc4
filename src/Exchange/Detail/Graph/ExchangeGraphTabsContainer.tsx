export const ExchangeGraphTabsContainer = () => null;
