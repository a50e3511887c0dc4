/*
 * Lays out the withdrawal form of one coin. A single `useWithdrawalForm` call holds its state, and
 * the result is spread into the fields, the totals and the footer button, so they work on the same
 * draft. The coin decides which fields appear: ZOR adds its own item, PZM a public key, and
 * `asksForComment` tells which coins take a comment.
 */
import { Card } from '@/components/cards/Card';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';

import { StepScreen } from '../components/StepScreen';
import { asksForComment } from '../rules/comment';
import type { WithdrawalRefill } from '../state/withdrawalRecords';
import { CommentItem } from './fields/CommentItem';
import { PublicKeyItem } from './fields/PublicKeyItem';
import { SendToAddressItem } from './fields/SendToAddressItem';
import { WithdrawItem } from './fields/WithdrawItem';
import { ZORItem } from './fields/ZORItem';
import { useWithdrawalForm } from './form/useWithdrawalForm';
import { NextButton } from './NextButton';
import { NetworkWarning, Notice } from './notices';
import { Totals } from './totals/Totals';

type Props = { walletName: string; refill?: WithdrawalRefill };

export function SendTransaction({ walletName, refill }: Props) {
  const t = useTranslate();
  // The screen above keys this component by `walletName`, so the coin stays the same for the life
  // of this state. `refill` is what the PIN window's way back hands over.
  const form = useWithdrawalForm(walletName, refill);

  return (
    <StepScreen
      title={`${t('walletDetailMenu.send')} ${walletName}`}
      isBack
      notice={<UnknownOutcomeLinks places={['transactions']} thing={walletName} />}
      footer={<NextButton {...form} />}
    >
      <NetworkWarning walletName={walletName} />
      <Card isSpaced>
        {walletName === 'ZOR' && <ZORItem {...form} />}
        <SendToAddressItem {...form} />
        {walletName === 'PZM' && <PublicKeyItem {...form} />}
        <WithdrawItem {...form} />
        {asksForComment(walletName) && <CommentItem {...form} />}
      </Card>
      <Totals {...form} />
      {form.isServiceSilent && <Notice text={t('added.askingAgain')} />}
      {form.isBoundToTradeBalance && <Notice text={t('sendTransacrion.youAreUnderAMoratoriumDueToTradeArbitrage')} />}
    </StepScreen>
  );
}
