import { useLayoutEffect } from 'react';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';

import { changeTabName } from '../state/exchangeDetail/exchangeDetailActions';
import { selectPairCode } from '../state/selectors';
import { ensureOpenPair } from '../state/turnToPair';
import { ExchangeDetail } from './ExchangeDetail';

type Props = ScreenProps<'ExchangeDetail'>;

// An open route can be given another pair, and nothing of the former one may stay.
export const ExchangeDetailScreen = (props: Props) => (
  <ExchangeDetailContainer key={props.route.params.pair.pair} {...props} />
);

function ExchangeDetailContainer({ navigation, route }: Props) {
  const { pair } = route.params;
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const isOpenPair = useAppSelector((state) => selectPairCode(state) === pair.pair);

  useLayoutEffect(() => {
    dispatch(changeTabName('Sell'));
  }, [dispatch]);

  // The tabs trade the store's pair, so they are never drawn under the name of another.
  useLayoutEffect(() => {
    dispatch(ensureOpenPair(pair));
  }, [dispatch, pair]);
  if (!isOpenPair) return null;

  return <ExchangeDetail pair={pair} isAuthorized={isAuthorized} onBack={() => closeOwnRoute(navigation, route)} />;
}
