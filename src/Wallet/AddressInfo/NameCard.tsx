import { useState } from 'react';
import { Text } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { Card } from '@/components/Card';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { addressInfoStyles as styles } from './addressInfoStyles';
import { NamedModal } from './NamedModal';

export function NameCard({ name, onRename }: { name: string; onRename: (name: string) => void }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [isModalOpen, setModalOpen] = useState(false);

  return (
    <Card style={styles.nameCard}>
      <Text style={[styles.name, isDark && darkModeStyles.textWhiteColor]}>{name}</Text>
      <CardButton
        iconName="edit"
        title={t(name ? 'addressInfo.changeName' : 'addressInfo.setAddressName')}
        onPress={() => setModalOpen(true)}
      />
      <NamedModal isOpen={isModalOpen} closeModal={() => setModalOpen(false)} name={name} onRename={onRename} />
    </Card>
  );
}
