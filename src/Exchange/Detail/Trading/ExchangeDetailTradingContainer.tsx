export const ExchangeDetailTradingContainer = () => null;
