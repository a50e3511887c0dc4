import { Card } from '@/components/cards/Card';
import { PickerField } from '@/components/inputs/PickerField';
import { FigureRow } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';

import { paymentTypesOf } from '../../rules/paymentTypes';
import type { P2POffer } from '../../state/offerRecords';

type Props = { offer: P2POffer; paymentType: number | undefined; onChangePaymentType: (paymentType: number) => void };

export function PaymentMethod({ offer, paymentType, onChangePaymentType }: Props) {
  const t = useTranslate();
  return (
    <Card isSpaced>
      <PickerField
        editable
        title={t('tradeOfferDetail.paymentMethod')}
        placeholder={t('tradeOfferDetail.paymentMethod')}
        list={paymentTypesOf(offer).map(({ typeId, name }) => ({ label: name, value: typeId }))}
        selectedValue={paymentType}
        onChange={onChangePaymentType}
      />
      <FigureRow label={t('tradeOfferDetail.fee')} value="0%" />
    </Card>
  );
}
