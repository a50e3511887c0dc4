import { Decimal, isPlainDecimal } from './decimal';

export type Upload = { name: string; type: string; content: Buffer };
export type FieldEntry = [name: string, value: string | Upload];

/** The query and the form of a request, read alike. */
export class Fields {
  constructor(readonly entries: FieldEntry[]) {}

  has(name: string): boolean {
    return this.entries.some(([key]) => key === name);
  }

  /** Empty when the field is absent. */
  text(name: string): string {
    return this.texts(name).at(-1) ?? '';
  }

  flag(name: string): boolean {
    return ['1', 'true'].includes(this.text(name));
  }

  /** A whole number, or nothing when the field is absent or holds anything else. */
  integer(name: string): number | undefined {
    const text = this.text(name);
    return /^-?\d+$/.test(text) ? Number(text) : undefined;
  }

  /** A plain decimal from zero on, or nothing: "5e-7", "-5" and "1,5" are no amounts. */
  amount(name: string): Decimal | undefined {
    const text = this.text(name);
    return isPlainDecimal(text) ? new Decimal(text) : undefined;
  }

  /** The values sent as `name[]`. */
  list(name: string): string[] {
    return this.texts(`${name}[]`);
  }

  file(name: string): Upload | undefined {
    const value = this.entries.find(([key]) => key === name)?.[1];
    return typeof value === 'object' ? value : undefined;
  }

  private texts(name: string): string[] {
    return this.entries.flatMap(([key, value]) => (key === name && typeof value === 'string' ? [value] : []));
  }
}
