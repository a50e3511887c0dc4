import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { List } from '@/components/lists/List';
import { useTranslate } from '@/core/localeService';
import type { LoginHistoryEntry } from '@/store/settings/records';

import { menuStyles } from '../components/Menu';
import { LoginHistoryItem } from './LoginHistoryItem';

type Props = {
  entries: LoginHistoryEntry[];
  isRefreshing: boolean;
  isLoadingMore: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
  onLoadMore?: () => void;
};

export function LoginHistory({ entries, ...listProps }: Props) {
  const t = useTranslate();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('settings.loginHistory')} />
      <List
        {...listProps}
        testID="login-history"
        data={entries}
        initialNumToRender={7}
        onEndReachedThreshold={0.1}
        renderListItem={({ item }) => <LoginHistoryItem loginHistoryItem={item} />}
        contentContainerStyle={[menuStyles.column, menuStyles.list]}
      />
    </View>
  );
}
