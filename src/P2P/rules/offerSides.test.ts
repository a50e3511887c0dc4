import { oppositeSide, PURCHASE_FORM, PURCHASE_OFFER, SALE_FORM, SALE_OFFER } from './offerSides';

test('a sale and a purchase each have their own form, and a form its own offer', () => {
  expect([oppositeSide(SALE_OFFER), oppositeSide(PURCHASE_OFFER)]).toEqual([SALE_FORM, PURCHASE_FORM]);
  expect([oppositeSide(SALE_FORM), oppositeSide(PURCHASE_FORM)]).toEqual([SALE_OFFER, PURCHASE_OFFER]);
});
