import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';

export type RefreshOptions = { onRefresh?: () => void; isRefreshing: boolean; isDark: boolean };

export type RefreshParts = {
  /** For the scroll view's property of that name. */
  refreshControl?: ReactElement<RefreshControlProps>;
  /** To be drawn above the content. */
  reloadButton?: ReactElement;
};
