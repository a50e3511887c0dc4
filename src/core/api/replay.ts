// Three lists that fail during a refresh are fetched again after it, straight into the store.
import { tokens } from '../secrets/tokens';
import { isRecord, isRecordList } from './answer';
import { type Request, send } from './send';

export type Dispatch = (action: { type: string; [field: string]: unknown }) => unknown;

const REPLAYS = [
  { path: '/v2/mobile/offer/offer-list', offerType: 1, action: 'tradingOffers/GET_TRADING_OFFERS_SALE_SUCCESS' },
  { path: '/v2/mobile/offer/offer-list', offerType: 2, action: 'tradingOffers/GET_TRADING_OFFERS_BUY_SUCCESS' },
  { path: '/v2/mobile/order/my-order-list', action: 'deals/GET_MY_DEALS_SUCCESS' },
  { path: '/v2/mobile/offer/my-offer-list', action: 'offers/GET_MY_OFFERS_SUCCESS' },
];

type Held = { request: Request; action: string; session: number };

/** The latest failure of each path, latest first. */
let failedQueue: Held[] = [];

/** Tells whether the request is one of those that are replayed. One without a slot fills no list of the store. */
export const holdForReplay = (request: Request, session: number): boolean => {
  if (!request.signal) return false;
  const row = REPLAYS.find(
    ({ path, offerType }) => path === request.path && (!offerType || offerType === Number(request.params?.type)),
  );
  if (!row) return false;
  const others = failedQueue.filter((held) => held.request.path !== request.path);
  failedQueue = [{ request, action: row.action, session }, ...others];
  return true;
};

const replayOne = async ({ request, action, session }: Held, token: string, dispatch: Dispatch): Promise<void> => {
  if (session !== tokens.session() || request.signal?.aborted) return;
  const answer = await send(request, token);
  if (session !== tokens.session() || answer.kind !== 'success' || !isRecord(answer.params)) return;
  const { list, max_page: lastPage } = answer.params;
  if (!isRecordList(list)) return;
  dispatch({ type: action, list, lastPage, page: request.params?.page, vType: request.params?.type });
};

export const replay = (token: string, dispatch: Dispatch): void => {
  for (const held of failedQueue.splice(0)) void replayOne(held, token, dispatch);
};
