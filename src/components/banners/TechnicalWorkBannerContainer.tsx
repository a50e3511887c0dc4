import { useAppSelector } from '@/store/hooks';

import { TechnicalWorkBanner } from './TechnicalWorkBanner';

export function TechnicalWorkBannerContainer({ noHorizontalMargins }: { noHorizontalMargins?: boolean }) {
  const announced = useAppSelector(({ settings }) => (settings.isTechnicalWork ? null : settings.technicalWorkBanner));
  if (!announced?.time) return null;

  return (
    <TechnicalWorkBanner
      key={`${announced.date} ${announced.time}`}
      date={typeof announced.date === 'string' ? announced.date : ''}
      time={announced.time}
      noHorizontalMargins={noHorizontalMargins}
    />
  );
}
