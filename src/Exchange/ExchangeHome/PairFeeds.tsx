import { shallowEqual } from 'react-redux';

import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { usePairFeed } from '../components/usePairFeed';
import { getStatPeriodsFromSocketForList, getStatVolumeFromSocketForList } from '../state/exchange/exchangeActions';
import { selectPairs } from '../state/selectors';

/** Keeps the whole list live while it is in front, the pairs that a search hides included. It draws nothing. */
export function PairFeeds() {
  const codes = useAppSelector((state) => selectPairs(state).map(({ pair }) => pair), shallowEqual);
  return codes.map((code) => <PairFeed key={code} code={code} />);
}

function PairFeed({ code }: { code: string }) {
  const dispatch = useAppDispatch();
  usePairFeed(code, {
    onPrice: ({ price, percent }) => dispatch(getStatVolumeFromSocketForList(price, percent, code)),
    onDay: ({ volume }) => dispatch(getStatPeriodsFromSocketForList(volume, code)),
  });
  return null;
}
