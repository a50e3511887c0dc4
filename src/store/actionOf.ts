/** The actions of a slice: one for each of its `Types`, with the members that `Members` names for it. */
export type ActionOf<
  Types extends Record<string, string>,
  Members extends { [Name in keyof Members]: Name extends keyof Types ? object : never } = object,
> = {
  [Name in keyof Types]: { type: Types[Name] } & (Name extends keyof Members ? Members[Name] : unknown);
}[keyof Types];
