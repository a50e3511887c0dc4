import { useState } from 'react';

import type { Invoice } from '../rules/coinQrText';
import { BillForm, type BillFormProps } from './BillForm';
import { IssuedBill } from './IssuedBill';

type Props = Omit<BillFormProps, 'onBilled'> & { memo: string | undefined };

/** An invoice lives only while this screen is open: nothing is stored or sent. */
export function Bill({ memo, ...form }: Props) {
  const [invoice, setInvoice] = useState<Invoice>();
  return invoice ? (
    <IssuedBill currency={form.currency} invoice={invoice} memo={memo} />
  ) : (
    <BillForm {...form} onBilled={setInvoice} />
  );
}
