import { useEffect, useState } from 'react';

import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';
import { selectAccountId } from '@/store/selectors';

import { type EditNote, unfinishedEdits } from './state/unfinishedEdits';

/** Tells the signed-in user, on whatever screen, of changes of their orders that may not have come to their end. */
export function UnfinishedEditNotice() {
  const accountId = useAppSelector(selectAccountId);
  return accountId ? <Notice key={accountId} accountId={accountId} /> : null;
}

function Notice({ accountId }: { accountId: number }) {
  const t = useTranslate();
  const [notes, setNotes] = useState<EditNote[]>([]);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const look = async () => {
      const untold = await unfinishedEdits.untold(accountId);
      setNotes(untold);
      setIsOpen(untold.length > 0);
    };
    void look();
    return unfinishedEdits.onUntold(() => void look());
  }, [accountId]);

  const close = () => {
    unfinishedEdits.forget(accountId, notes);
    setIsOpen(false);
  };
  const orders = notes.map(({ id, pairName }) => `${pairName} · ${t('dealDetail.orderId')} ${id}`);

  return (
    <ConfirmModal
      visible={isOpen}
      closeModal={close}
      title={t('exchangeDetail.orders')}
      bodyText={[t('added.orderEditUnfinished'), '', ...orders].join('\n')}
      buttonText={t('added.close')}
      onPress={close}
    />
  );
}
