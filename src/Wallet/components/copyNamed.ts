import { copyWithNotice } from '@/components/copyWithNotice';
import { translate } from '@/core/localeService';

/** Copies a hash or an address. The notice repeats it, since a transaction has several. */
export const copyNamed = (name: string, text: string): void =>
  void copyWithNotice(text, `${name} ${text} ${translate('transactionDetail.copied')}`);
