/** Saved bank details: a name, and a number, a description or both. */
export type Requisite = { id: number; name: string; number?: string; description?: string };

/** What is written of a requisite; a part left out is the empty text. */
export type RequisiteFields = Record<'name' | 'number' | 'description', string>;

export type KelmAddressEntry = {
  /** The value of a trusted entry. */
  address: string;
  /** The value of any other entry. */
  wallet_zor: string;
  is_trusted: boolean;
  /** The address has an account in the club; without one it cannot be chosen. */
  is_on_kelm: boolean;
  /** 0 is none, 1 to 9 a level of the club. */
  bonus_level: number;
  /** The entry can be removed. */
  kelm_prizm?: boolean;
  referrals_amount?: number;
  /** The entry that is linked with the club's account. */
  selected: boolean;
};
