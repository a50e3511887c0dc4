/*
 * Lays out the language list under a translated header. It keeps no choice of its own: the current
 * language comes in as a prop, and a picked one goes straight out through `onChoose`, so the
 * marking changes only when the owner passes a new `language`.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { Languages } from '@/components/entry/Languages';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { useTranslate } from '@/core/localeService';

import { Menu, menuStyles } from '../components/Menu';

type Props = { language: string; onChoose: (language: string) => void };

export function ChangeLanguage({ language, onChoose }: Props) {
  const t = useTranslate();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('changeLanguage.languageSelection')} />
      <Menu>
        <Card style={styles.card}>
          <Languages language={language} onChange={onChoose} />
        </Card>
      </Menu>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
});
