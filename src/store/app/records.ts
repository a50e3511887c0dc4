type PaymentType = { id: number; name: string };
export type PaymentMethodGroup = { id: number; name: string; paymentTypes: PaymentType[] };

export type FiatCurrency = {
  /** The code, such as "USD". */
  identify: string;
  name: string;
};

export type OfferCountry = { cou_id: number; country_name: string };

/** What occurs in the offers of the chosen coin, for each side of the market. Empty until it has been loaded. */
export type BySide<Entry> = { buy?: Entry[]; sale?: Entry[] };
