import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';

import { CreateOfferContainer } from './CreateOfferContainer';
import { oppositeSide } from './form/draft';

export function CreateOfferScreen({ navigation, route }: ScreenProps<'CreateOffer' | 'ChangeOffer'>) {
  const { type, offerId, data, filters } = route.params;

  // "Edit" can hand an open editor another offer, or the same with newer figures, and nothing may carry over.
  return (
    <CreateOfferContainer
      key={JSON.stringify([type, offerId, data])}
      type={offerId ? oppositeSide(type) : type}
      offerId={offerId}
      data={data}
      filters={filters}
      leave={() => closeOwnRoute(navigation, route)}
    />
  );
}
