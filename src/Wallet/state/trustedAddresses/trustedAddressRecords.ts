export type TrustedAddress = {
  id: number | string;
  name: string;
  address: string;
  /** PZM only. */
  public_key?: string | null;
  comment?: string | null;
  /** A withdrawal to this address needs no confirmation by e-mail. */
  is_secure: boolean;
};

/** What adding and changing have in common. `ccy` is the ticker in lower case, `code` the one from the e-mail. */
export type TrustedAddressForm = {
  name: string;
  address: string;
  publicKey?: string;
  comment?: string;
  ccy: string;
  code: string;
};
