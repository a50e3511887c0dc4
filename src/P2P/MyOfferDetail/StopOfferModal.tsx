import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { useTranslate } from '@/core/localeService';

import { PURCHASE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';

type Props = { isOpen: boolean; closeModal: () => void; offer: P2POffer; isSending: boolean; onStopOffer: () => void };

export function StopOfferModal({ isOpen, closeModal, offer, isSending, onStopOffer }: Props) {
  const t = useTranslate();
  const offerType = t(offer.type === PURCHASE_OFFER ? 'muOfferDetail.purchase' : 'muOfferDetail.sale').toLowerCase();

  return (
    <ConfirmModal
      visible={isOpen}
      closeModal={closeModal}
      title={t('muOfferDetail.stopAnOfferFor', { offerType, ccy: offer.crypto_cur, number: offer.id })}
      bodyText={t('muOfferDetail.areYouSureYouWantToStopYourOffer')}
      buttonText={t('muOfferDetail.stop')}
      onPress={onStopOffer}
      disabled={isSending}
      isLoading={isSending}
    />
  );
}
