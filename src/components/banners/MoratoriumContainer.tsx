import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsMoratorium } from '@/store/selectors';
import { changeIsMoratorium } from '@/store/settings/actions/restrictions';

import { Moratorium } from './Moratorium';

export function MoratoriumContainer({ noHorizontalMargins }: { noHorizontalMargins?: boolean }) {
  const dispatch = useAppDispatch();
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const endDate = useAppSelector((state) => state.settings.endMoratoriumDate);
  if (!isMoratorium) return null;

  return (
    <Moratorium
      key={endDate}
      endMoratoriumDate={endDate}
      onEnd={() => dispatch(changeIsMoratorium(false))}
      noHorizontalMargins={noHorizontalMargins}
    />
  );
}
