/*
 * Shows headers, banners, warnings and the notices about requests with an unknown outcome. Most of
 * it is drawn from fixed props, but two buttons dispatch to the app's store: one adds an unread
 * notification, the other reports a lost answer. The results of those show up wherever the store
 * is read, not just in this section.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Moratorium } from '@/components/banners/Moratorium';
import { TechnicalWorkBanner } from '@/components/banners/TechnicalWorkBanner';
import { Button } from '@/components/buttons/Button';
import { Header } from '@/components/Header/Header';
import { Colors } from '@/components/theme/Colors';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { UnknownOutcomeLinks, UnknownOutcomeNotice } from '@/components/warnings/UnknownOutcomeNotice';
import { WarningBox } from '@/components/warnings/WarningBox';
import { toServiceDate } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { RootToast } from '@/core/toast';
import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';
import { useAppDispatch } from '@/store/hooks';
import { getNewUnreadNotificationFromSocket } from '@/store/notificationsUnreaded/unreadNotificationsActions';

import { Sample } from '../Sample';
import { chineseText, longWord } from '../sampleTexts';

/**
 * One day in milliseconds: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

const ended = () => RootToast.show({ message: 'Ended', type: 'success' });

/**
 * The id doubles as the time, so the date always matches it. The default is worked out on each
 * call, which gives presses at different milliseconds different ids.
 */
const sampleNotice = (id = Date.now()) => ({
  id,
  type: 1,
  body: 'The buyer has reported the payment. Check that it has arrived before you release the coins.',
  date: toServiceDate(id),
  data: { order: 1 },
});

/**
 * The lost answer is reported under 'orders' and 'BTC/USDT', and the notice and the links below
 * ask for the same place and thing. Change these strings together, or the report won't match what
 * is drawn here.
 */
export function NoticesSection() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  // Worked out once per mount. If it were computed on every draw, the end would keep moving away
  // and the moratorium would never get nearer to it. The work banner takes date and time apart, so
  // it gets just the first ten characters, the length of a date like 2024-03-05. The second
  // moratorium gets null to show the case without an end.
  const [tomorrow] = useState(() => toServiceDate(Date.now() + DAY));

  return (
    <>
      <Header
        title={t('wallet.walletCoinSelection')}
        isAuthorized
        unreadedNotificationsLength={12}
        countUnreadedMessagesInOrders={3}
      />
      <Header title={longWord} oneLine isBack isAuthorized />
      <Header title={chineseText} centerTitle isBack />
      <Button
        title="Add an unread notice"
        onPress={() => dispatch(getNewUnreadNotificationFromSocket(sampleNotice()))}
      />
      <View>
        <TechnicalWorkBanner date={tomorrow.slice(0, 10)} time="22:00:00" noHorizontalMargins />
        <Moratorium endMoratoriumDate={tomorrow} onEnd={ended} noHorizontalMargins />
        <Moratorium endMoratoriumDate={null} onEnd={ended} noHorizontalMargins />
      </View>
      <Button title="Lose an answer" onPress={() => dispatch(reportUnknownOutcome('orders', 'BTC/USDT'))} />
      <UnknownOutcomeNotice place="orders" thing="BTC/USDT" />
      <UnknownOutcomeLinks places={['orders']} />
      <Sample title="Warnings">
        <TradingNotAvailableWarning />
        <TradingNotAvailableWarning warningText={longWord} />
        <WarningBox warningText={longWord} />
        <WarningBox warningText={t('dealDetail.chatWithBuyerAppearAfterAgreeTransaction')} />
        <WarningBox
          warningText={t('dealDetail.doNotConfirmReceiptPaymentUntilCheckReceipt')}
          warningColor={Colors.ERROR}
        />
      </Sample>
    </>
  );
}
