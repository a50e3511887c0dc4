import { useEffect, useRef } from 'react';

import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { outcomeLookUps } from '@/core/api/unknownOutcome';
import { zizSite } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsPaying } from '@/store/selectors';

import { ModalPaySub } from './ModalPaySub';
import { pay, purchaseIdOf, selectIsInDoubt } from './payment';
import { paySubPage } from './paySubPage';
import { paySubStyles as styles } from './paySubStyles';
import type { PaySubAction, PaySubGate, PaySubMode, PaySubSubject } from './records';
import { usePaySubProgress } from './usePaySubProgress';

/** The dialog is open while it has a `name`. */
type Opening =
  | { name: PaySubGate | undefined; mode: PaySubMode; isRenewal?: boolean }
  | { name: 'infoBuy' | undefined; countBTC: string; countZOR: string };

type Props = Opening & {
  /** What a gate wants is there by now, whoever has paid for it. */
  isPaid?: boolean;
  onClose: () => void;
};

function subjectOf(opening: Opening): PaySubSubject | undefined {
  if (!opening.name) return undefined;
  return 'mode' in opening ? { ...opening, name: opening.name } : { ...opening, name: 'infoBuy' };
}

/** Takes the user through paying for a ZIZ subscription or for the limit of ZOR sales. */
export function ModalPaySubContainer({ isPaid, onClose, ...opening }: Props) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const isPaying = useAppSelector(selectIsPaying);
  const subject = subjectOf(opening);
  const isInDoubt = useAppSelector((state) => selectIsInDoubt(state, subject));
  const { progress, proceed } = usePaySubProgress(subject && purchaseIdOf(subject));
  const page = subject && paySubPage(subject, progress, t);

  // Later views are left to the user, who is told there what has come of the payment.
  const isNeedless = isPaid && page?.view === 'Explanation';
  useEffect(() => {
    if (isNeedless) onClose();
  }, [isNeedless, onClose]);

  const closings = useRef(0);
  const close = () => {
    closings.current += 1;
    onClose();
  };
  const leavingBy = (go: () => void) => () => {
    go();
    close();
  };
  const payUnlessClosed = () => {
    const closingsBefore = closings.current;
    if (subject && subject.name !== 'noExchange')
      void dispatch(pay(subject, () => closings.current === closingsBefore));
  };

  const actions: Record<PaySubAction, () => unknown> = {
    proceed,
    pay: payUnlessClosed,
    goToWallet: leavingBy(() => navigate('Wallet')),
    goToLink: leavingBy(() => navigate('WebViewer', { url: `${zizSite}/traders` })),
    goToBuySub: leavingBy(() => navigate('Settings')),
    lookUp: leavingBy(() => page && outcomeLookUps.broadcast({ place: 'subscriptions', thing: page.coin })),
    close,
  };

  return (
    <BottomSheetModal isOpen={Boolean(page)} title={page?.title} closeModal={close} modalBodyStyle={styles.body}>
      {page && (
        <ModalPaySub
          page={page}
          isOutcomeUnknown={isInDoubt || page.view === 'UnknownOutcome'}
          loading={isPaying && page.button.action === 'pay'}
          onPress={actions[page.button.action]}
          onClose={close}
        />
      )}
    </BottomSheetModal>
  );
}
