import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { useAppSelector } from '@/store/hooks';

import { selectIsOwnProfile } from '../state/selectors';

/** A moratorium is the viewer's, and would be misread on another user's profile. */
export function ProfileBanners({ userId, noHorizontalMargins }: { userId: number; noHorizontalMargins?: boolean }) {
  const isOwn = useAppSelector((state) => selectIsOwnProfile(state, userId));

  return (
    <>
      <TechnicalWorkBannerContainer noHorizontalMargins={noHorizontalMargins} />
      {isOwn && <MoratoriumContainer noHorizontalMargins={noHorizontalMargins} />}
    </>
  );
}
