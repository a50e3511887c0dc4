import type { PngFile } from '@/platform/pngFile';

import { qrPng } from '../components/qr/qrPng';
import { type Invoice, writeCoinQrText } from '../rules/coinQrText';

/** An invoice's QR code as a file, named after the address and the amount. */
export function invoicePicture(ticker: string, invoice: Invoice, memo?: string): PngFile {
  const title = `${invoice.address} (${invoice.amount})`;
  // An EVER address begins with its workchain, whose colon no file name may hold.
  return { bytes: qrPng(writeCoinQrText(ticker, invoice), memo), title, name: title.replace(/^0:/, '') };
}
