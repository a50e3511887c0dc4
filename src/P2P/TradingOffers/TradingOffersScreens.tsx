export const TradingOffersBuyScreen = () => null;
export const TradingOffersSaleScreen = () => null;
