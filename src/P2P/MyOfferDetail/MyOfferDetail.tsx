import { StyleSheet, View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { Button } from '@/components/buttons/Button';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { OfferTimes } from '../components/OfferTimes';
import { PendingOffer, type PendingOfferProps } from '../components/PendingOffer';
import { isEditable, isManageable } from '../rules/offerLife';
import { PURCHASE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';
import { CourseCard } from './cards/CourseCard';
import { InfoCard } from './cards/InfoCard';
import { StatusActions, type StatusActionsProps } from './cards/StatusActions';
import { StatusCard } from './cards/StatusCard';

type Props = Omit<StatusActionsProps, 'offer'> & {
  offer: P2POffer | undefined;
  pending: PendingOfferProps;
  isMoratorium: boolean;
  onOpenCourseModal: () => void;
  onUpdateTimer: () => void;
  onEdit: (offer: P2POffer) => void;
};

export function MyOfferDetail(props: Props) {
  const { offer, pending, isMoratorium, onOpenCourseModal, onUpdateTimer, onEdit, ...actions } = props;
  const t = useTranslate();

  const titleOf = ({ type, crypto_cur, id }: P2POffer) => {
    const side = t(type === PURCHASE_OFFER ? 'muOfferDetail.purchase' : 'muOfferDetail.sale');
    return `${t('muOfferDetail.yourOfferOn')} ${side} ${crypto_cur} №${id}`;
  };

  return (
    <View testID="my-offer-detail" style={styles.fill}>
      <HeaderContainer isBack title={offer ? titleOf(offer) : '...'} />
      <MoratoriumContainer />
      {offer ? (
        <AboveKeyboard
          foot={
            isEditable(offer) && !isMoratorium && <Button title={t('myOffer.edit')} onPress={() => onEdit(offer)} />
          }
        >
          <ScrollArea contentContainerStyle={styles.cards}>
            <StatusCard offer={offer} />
            <CourseCard offer={offer} onOpenCourseModal={onOpenCourseModal} />
            <InfoCard offer={offer} isMoratorium={isMoratorium} isBusy={actions.isBusy} onUpdateTimer={onUpdateTimer} />
            <OfferTimes
              times={[
                { label: t('muOfferDetail.reactionTime'), seconds: offer.reaction_time },
                { label: t('muOfferDetail.dealTime'), seconds: offer.transaction_time },
              ]}
            />
            {isManageable(offer) && !isMoratorium && <StatusActions offer={offer} {...actions} />}
          </ScrollArea>
        </AboveKeyboard>
      ) : (
        <PendingOffer {...pending} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { gap: width(8), padding: width(16) },
});
