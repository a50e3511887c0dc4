import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ScrollArea } from '@/components/lists/ScrollArea';

import { profileStyles as styles } from '../profileStyles';
import { ProfileBanners } from './ProfileBanners';

type Props = { userId: number; onRefresh: () => void; children: ReactNode };

/** The scrolling body of a tab: the banners, then its cards. */
export const ProfilePage = ({ userId, onRefresh, children }: Props) => (
  <ScrollArea onRefresh={onRefresh} contentContainerStyle={styles.page}>
    <ProfileBanners userId={userId} noHorizontalMargins />
    <View style={styles.cards}>{children}</View>
  </ScrollArea>
);
