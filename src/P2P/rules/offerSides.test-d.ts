import type { RouteParams } from '@/core/routes';

import type { OfferFormType, OfferType } from '../state/offerRecords';
import { OPENER_BUYS } from './dealRoles';
import { oppositeSide, PURCHASE_FORM, PURCHASE_OFFER, SALE_FORM, SALE_OFFER } from './offerSides';

const offer = (type: OfferType) => type;
const form = (type: OfferFormType) => type;
const open = (params: RouteParams['CreateOffer']) => params;

// Checked by the compiler: each marked call must be refused.
export const calls = [
  offer(oppositeSide(PURCHASE_FORM)),
  form(oppositeSide(SALE_OFFER)),
  open({ type: SALE_FORM }),
  open({ type: SALE_OFFER, offerId: 1 }),
  // @ts-expect-error the form of a sale has the number of a purchase offer
  offer(SALE_FORM),
  // @ts-expect-error and the other way round
  form(PURCHASE_OFFER),
  // @ts-expect-error a deal's type tells of another person
  offer(OPENER_BUYS),
  // @ts-expect-error a number that may mean either
  offer(1),
  // @ts-expect-error a new offer is opened by its form
  open({ type: SALE_OFFER }),
];
