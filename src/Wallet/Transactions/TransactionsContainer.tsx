export const TransactionsContainer = () => null;
