/*
 * Keeps, for each account, one half-filled offer form per offer type, and gives it back on
 * request. Saving turns the form into the field names of the reply, so reading only has to look
 * the object up. A type without a template answers null, as do most fields that were left empty.
 */
import type { Call } from '../../frame/call';
import { accountState, type SandboxModule } from '../../frame/module';
import { success } from '../../frame/replies';
import { cashMethod } from '../p2pFilters';
import { readRules, readType, readWays } from './form';

// A template may be saved half filled, so little of it is checked.
const readTemplate = (call: Call) => {
  const { fields } = call;
  const ways = readWays(call);
  // Cash ways are told apart by their method and go out as place names. The rest fill two lists in
  // step: the same position in both belongs to one way.
  const types = ways.filter(({ method }) => method !== cashMethod);
  return {
    currency: fields.text('currency') || null,
    country: fields.integer('country') ?? null,
    payment_method: types.map(({ method }) => method),
    payment_type: types.map(({ id }) => id),
    payment_location: ways.filter(({ method }) => method === cashMethod).map(({ name }) => name[0]),
    min_order_sum: fields.amount('minOrderSum') ?? null,
    max_order_sum: fields.amount('maxOrderSum') ?? null,
    max_day_sum: fields.amount('maxDaySum') ?? null,
    rules: readRules(call),
    reaction_time: fields.integer('reactionTime') ?? null,
    transaction_time: fields.integer('transactionTime') ?? null,
    limit: fields.flag('limit'),
    send_favorite: fields.flag('sendFavorite'),
    is_hidden: fields.flag('isHidden'),
  };
};

/** By offer type. */
const templatesOf = accountState(() => new Map<number, ReturnType<typeof readTemplate>>());

export const offerTemplates = {
  endpoints: {
    'GET /v2/mobile/offer/template': (call) => success(templatesOf(call.user()).get(readType(call)) ?? null),

    'POST /v2/mobile/offer/create-template': (call) => {
      // The form is read in full before set runs, so a refused one leaves the earlier template
      // untouched. An accepted one replaces it whole.
      templatesOf(call.user()).set(readType(call), readTemplate(call));
      return success();
    },
  },
} satisfies SandboxModule;
