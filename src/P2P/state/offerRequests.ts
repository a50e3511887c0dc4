// What the requests about the market's offers and about the user's own have in common.
import { type Answer, fieldError, isRecord, type Rejection, serviceText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import type { Numeric } from '@/core/decimal';
import { toRecords } from '@/core/helpers/toList';
import { showRejection } from '@/store/showServiceError';

import type { OfferFailure, P2POffer, PaymentFilters } from './offerRecords';
import { readOffer } from './readOffer';

/** Narrows a success to what `pick` finds in it. One in which it finds nothing of use counts as a failure. */
export function picked<Value>(answer: Answer, pick: (payload: unknown) => unknown): Answer<Value> {
  if (answer.kind !== 'success') return answer;
  const value = pick(answer.params ?? answer.data) as Value | false;
  return value === false ? { kind: 'failure' } : { kind: 'success', params: value, data: value };
}

export const memberOf = (payload: unknown, name: string) => (isRecord(payload) ? payload[name] : undefined);
export const asRecordList = (value: unknown) => toRecords(value) ?? false;

export function readOfferPage(payload: unknown, page: number) {
  const list = toRecords<P2POffer>(memberOf(payload, 'list'))?.map(readOffer);
  return list && { list, page, lastPage: memberOf(payload, 'max_page') as Numeric };
}

/** Reads one offer, and cancels the read before it in the slot. */
export async function readOneOffer(id: number, lang: string, slot: string): Promise<Answer<P2POffer>> {
  const answer = await apiClient.get('/v2/mobile/offer/offer', { id, lang }, { slot, id });
  return picked(answer, (payload) => {
    const offer = memberOf(payload, 'offer');
    return Number(memberOf(offer, 'id')) === Number(id) && readOffer(offer as P2POffer);
  });
}

/** What the service says of its own fault is not meant for users. */
export const offerFailure = (offerId: number, answer: Rejection): OfferFailure => ({
  offerId,
  reason: (answer.status ?? 0) < 500 ? serviceText(answer) : undefined,
});

export const paymentQuery = ({ paymentMethod, paymentType }: PaymentFilters) => ({
  paymentMethod: paymentMethod.map(({ value }) => value),
  paymentType: paymentType.map(({ value }) => value),
});

/** Shows the service's sentence, or its error of the last of these fields that has one, or else that it has failed. */
export function showFailure(answer: Answer, fields: readonly string[] = [], complete?: (message: string) => string) {
  if (answer.kind !== 'failure') return;
  showRejection(answer, serviceText(answer) ?? fieldError(answer, ...[...fields].reverse()), complete);
}
