import { translate } from '@/core/localeService';
import { getOpenRecord } from '@/core/navigationService';

/**
 * Call it as a request leaves. What it gives puts the thing's name before a notice that comes only when the user has gone
 * on, and would take it for a word on another record.
 */
export function namedIfGone(thing: string) {
  const record = getOpenRecord();
  return (message: string): string => (getOpenRecord() === record ? message : `${thing}: ${message}`);
}

/** A deal goes by the title of its screen. */
export const nameDealIfGone = (dealId: number) => namedIfGone(`${translate('chat.order')} ${dealId}`);
