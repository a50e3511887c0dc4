import { Text } from 'react-native';

import { useTranslate } from '@/core/localeService';
import type { TextKey } from '@/i18n/textKeys';

/** A screen that only says its title. */
export const PlainScreen = ({ title }: { title: TextKey; isFirst?: boolean }) => (
  <Text role="heading">{useTranslate()(title)}</Text>
);
