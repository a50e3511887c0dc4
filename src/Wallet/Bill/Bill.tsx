import { useState } from 'react';

import type { Invoice } from '../rules/coinQrText';
import { BillForm, type BillFormProps } from './BillForm';
import { IssuedBill } from './IssuedBill';

/** An invoice lives only while this screen is open: nothing is stored or sent. */
export function Bill(form: Omit<BillFormProps, 'onBilled'>) {
  const [invoice, setInvoice] = useState<Invoice>();
  return invoice ? (
    <IssuedBill currency={form.currency} invoice={invoice} />
  ) : (
    <BillForm {...form} onBilled={setInvoice} />
  );
}
