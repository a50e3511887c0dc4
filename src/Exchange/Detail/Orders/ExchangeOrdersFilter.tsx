import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { PickerField } from '@/components/inputs/PickerField';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { BOUGHT, SOLD } from '../../rules/tradeSides';
import type { ExchangePair, OrdersFilters } from '../../state/records';
import { selectPairs } from '../../state/selectors';
import { ordersStyles as styles } from './ordersStyles';

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  parentFilters: OrdersFilters;
  /** Gets a new record at each "Apply", so that the list loads again even when nothing was changed. */
  onFilters: (filters: OrdersFilters) => void;
};

export function ExchangeOrdersFilter({ isOpen, ...props }: Props) {
  const t = useTranslate();

  return (
    <BottomSheetModal
      isOpen={isOpen}
      closeModal={props.closeModal}
      title={t('exchangeDetail.toFilter')}
      modalBodyStyle={styles.filterBody}
    >
      <FilterFields {...props} />
    </BottomSheetModal>
  );
}

// The pairs' prices change all the time, and are not shown here.
const haveSameNames = (a: ExchangePair[], b: ExchangePair[]) =>
  a.length === b.length && a.every(({ name }, index) => name === b[index]?.name);

function FilterFields({ closeModal, parentFilters, onFilters }: Omit<Props, 'isOpen'>) {
  const t = useTranslate();
  const pairs = useAppSelector(selectPairs, haveSameNames);
  const [tradeType, setTradeType] = useState(parentFilters.tradeType);
  const [pair, setPair] = useState(parentFilters.pair);

  const all = { label: t('exchangeDetail.all'), value: '' } as const;
  const tradeTypes = [
    all,
    { label: t('exchangeDetail.purchase'), value: BOUGHT },
    { label: t('exchangeDetail.sale'), value: SOLD },
  ] as const;
  const pairChoices = pairs.map((entry) => ({ label: entry.name, value: entry.pair }));

  const apply = () => {
    closeModal();
    onFilters({ tradeType, pair });
  };

  return (
    <>
      <PickerField
        editable
        title={t('exchangeDetail.typeOfTradeOperation')}
        placeholder={t('exchangeDetail.typeOfTradeOperation')}
        list={tradeTypes}
        selectedValue={tradeType}
        onChange={setTradeType}
      />
      <PickerField
        editable
        title={t('exchangeDetail.currencyPair')}
        placeholder={t('exchangeDetail.currencyPair')}
        list={pairChoices.length > 0 ? [all, ...pairChoices] : []}
        selectedValue={pair}
        onChange={setPair}
      />
      <Button title={t('exchangeDetail.apply')} onPress={apply} style={styles.filterApply} />
    </>
  );
}
