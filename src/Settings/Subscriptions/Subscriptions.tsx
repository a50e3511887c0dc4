/*
 * Lays out the page of ZIZ subscriptions: a header, a notice about payments of unknown outcome,
 * and a list with one row per kind. Everything comes in through props, and a tap goes back out
 * with the kind of its row.
 */
import { Image, View } from 'react-native';

import banner from '@/assets/img/banner-sub.png';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { List } from '@/components/lists/List';
import { BodyText } from '@/components/typography/texts';
import { UnknownOutcomeNotice } from '@/components/warnings/UnknownOutcomeNotice';
import { useTranslate } from '@/core/localeService';
import type { SubscriptionKind, SubscriptionStatuses } from '@/store/settings/records';

import { SubscriptionRow } from './SubscriptionRow';
import { subscriptionsStyles as styles } from './subscriptionsStyles';

type Props = {
  kinds: SubscriptionKind[];
  /**
   * Looked up by kind for each row. A kind without an entry is drawn as inactive, so the caller
   * must withhold the kinds while the statuses are unknown.
   */
  statuses: SubscriptionStatuses;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onChoose: (kind: SubscriptionKind) => void;
};

/**
 * The rest object holds exactly the loading flag, the failure flag and the retry handler, which go
 * to the list unchanged.
 */
export function Subscriptions({ kinds, statuses, onChoose, ...loading }: Props) {
  const t = useTranslate();

  // Passed as the header of the list, so it scrolls away with the rows.
  const introduction = (
    <View style={styles.introduction}>
      <Image aria-hidden source={banner} resizeMode="contain" style={styles.banner} />
      <BodyText style={styles.sentence}>{t('settings.paySubPart1')}</BodyText>
      <BodyText style={styles.price}>0,0001 BTC</BodyText>
      <BodyText style={styles.sentence}>{t('settings.paySubPart2')}</BodyText>
    </View>
  );

  return (
    <>
      <HeaderContainer isBack title={t('settings.subsZiz')} />
      <UnknownOutcomeNotice place="subscriptions" thing="ZIZ" />
      <List
        {...loading}
        data={kinds}
        keyExtractor={(kind) => kind}
        header={introduction}
        renderListItem={({ item }) => (
          <SubscriptionRow kind={item} paid={statuses[item]} onPress={() => onChoose(item)} />
        )}
        contentContainerStyle={styles.page}
      />
    </>
  );
}
