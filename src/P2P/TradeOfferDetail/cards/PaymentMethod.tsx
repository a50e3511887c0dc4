import { Card } from '@/components/cards/Card';
import { FieldError } from '@/components/inputs/FieldError';
import { PickerField } from '@/components/inputs/PickerField';
import { FigureRow } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';

import { paymentTypesOf } from '../../rules/paymentTypes';
import type { P2POffer } from '../../state/offerRecords';
import { type DealDraft, lostWay, wayToPay } from '../form/dealDraft';

type Props = { offer: P2POffer; draft: DealDraft; onChangePaymentType: (paymentType: number) => void };

export function PaymentMethod({ offer, draft, onChangePaymentType }: Props) {
  const t = useTranslate();
  const lost = lostWay(draft);
  return (
    <Card isSpaced>
      <PickerField
        editable
        title={t('tradeOfferDetail.paymentMethod')}
        placeholder={t('tradeOfferDetail.paymentMethod')}
        list={paymentTypesOf(offer).map(({ typeId, name }) => ({ label: name, value: typeId }))}
        selectedValue={wayToPay(draft)?.typeId}
        onChange={onChangePaymentType}
      />
      <FieldError error={lost && t('added.wayToPayLost', { name: lost.name })} />
      <FigureRow label={t('tradeOfferDetail.fee')} value="0%" />
    </Card>
  );
}
