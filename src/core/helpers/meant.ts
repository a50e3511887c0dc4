declare const meaning: unique symbol;

/**
 * A value that fits only where its meaning is wanted. Such types tell apart what the service writes alike: one that
 * means 1 for a purchase takes neither a bare 1 nor the 1 that means a sale elsewhere.
 */
export type Meant<Value, Meaning extends string> = Value & { readonly [meaning]: Meaning };
