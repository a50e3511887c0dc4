import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { FilterButton } from '@/components/buttons/FilterButton';
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { Touchable } from '@/components/buttons/Touchable';
import { useLatest } from '@/components/hooks/useLatest';
import { List } from '@/components/lists/List';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import type { OfferType, P2POffer } from '../state/offerRecords';
import { TradeOffer } from './TradeOffer';
import { tradingOffersStyles as styles } from './tradingOffersStyles';
import type { OfferPages } from './useOfferPages';

type Props = {
  type: OfferType;
  /** Null for a guest. */
  userId: number | null;
  pages: OfferPages;
  isOnlineOnly: boolean;
  isNarrowed: boolean;
  /** Without it there is no switch. */
  onToggleOnline?: () => void;
  onOpenFilter: () => void;
  onOpenOffer: (offer: P2POffer) => void;
  onOpenAuthor: (offer: P2POffer) => void;
  /** Without it there is no plus. */
  onCreateOffer?: () => void;
};

export function TradingOffers(props: Props) {
  const { type, userId, pages, isOnlineOnly, onToggleOnline, onCreateOffer } = props;
  const t = useTranslate();
  // The cards keep their handlers, so that a further page or an opening window redraws none of them.
  const latest = useLatest(props);
  const openOffer = (offer: P2POffer) => latest.current.onOpenOffer(offer);
  const openAuthor = (offer: P2POffer) => latest.current.onOpenAuthor(offer);

  return (
    <View style={styles.screen}>
      <TechnicalWorkBannerContainer />
      {userId !== null && <MoratoriumContainer />}
      <View style={styles.bar}>
        {onToggleOnline && (
          <Touchable adjoins role="switch" aria-checked={isOnlineOnly} onPress={onToggleOnline} style={styles.online}>
            <OnlineMark isSilent isOnline={isOnlineOnly} />
            <BodyText>{t('tradingOffers.online')}</BodyText>
          </Touchable>
        )}
        <FilterButton isActive={props.isNarrowed} onPress={props.onOpenFilter} style={styles.filter} />
      </View>
      <List
        testID={`offers-${type === 2 ? 'buy' : 'sale'}`}
        data={pages.offers}
        renderListItem={({ item }) => (
          <TradeOffer offer={item} userId={userId} onOpen={openOffer} onOpenAuthor={openAuthor} />
        )}
        initialNumToRender={5}
        maxToRenderPerBatch={1}
        isLoadingMore={pages.isBusy}
        hasFailed={pages.hasFailed}
        onRefresh={pages.onRefresh}
        onLoadMore={pages.onLoadMore}
        emptyText={t('tradingOffers.noOffers')}
        contentContainerStyle={[styles.list, onCreateOffer && styles.listAbovePlus]}
      />
      {onCreateOffer && (
        <FloatingButton
          label={t(type === 2 ? 'createOffer.createOfferSale' : 'createOffer.createOfferBuy')}
          color={type === 2 ? Colors.ERROR : Colors.GREEN}
          onPress={onCreateOffer}
        />
      )}
    </View>
  );
}
