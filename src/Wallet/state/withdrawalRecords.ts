export type NetworkFeePriority = 'LOW' | 'MEDIUM' | 'HIGH';

/** A withdrawal on its way from the form through the data check and the PIN to the result. Amounts are decimal texts. */
export type TransactionData = {
  walletName: string;
  address: string;
  /** What the recipient is sent, without fees. */
  sum: string;
  /** The network's fee, or the off-chain fee when `isVordaAddress` holds. */
  networkCommission: string;
  platformCommission: string;
  /** What is charged: the amount and both fees. */
  finalSum: string;
  /** The display currency. */
  currency: string;
  /** The price of one coin in `currency`, which need not be the dollar. */
  dollarCourse: string;
  publicMessage: string;
  /** The recipient's key for PZM, empty for other coins. */
  publicKey: string;
  minOutput: string;
  networkFeePriority?: NetworkFeePriority;
  /** The destination belongs to an account of the service. */
  isVordaAddress?: boolean;
  /** The structure address that ZOR leaves from. */
  kelmAddress?: string;
};

export type DataCheckingParams = TransactionData & {
  isTradeBalanceZOR?: boolean;
  currentWalletTradeAddress?: string;
};

/** What the form is filled with again when a later step hands a withdrawal back. */
export type WithdrawalRefill = Pick<TransactionData, 'walletName' | 'address' | 'sum' | 'publicMessage' | 'publicKey'>;
