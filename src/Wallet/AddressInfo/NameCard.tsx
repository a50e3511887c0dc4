import { useState } from 'react';

import { CardButton } from '@/components/buttons/CardButton';
import { Card } from '@/components/cards/Card';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { addressInfoStyles as styles } from './addressInfoStyles';
import { NamedModal } from './NamedModal';

export function NameCard({ name, onRename }: { name: string; onRename: (name: string) => void }) {
  const t = useTranslate();
  const [isModalOpen, setModalOpen] = useState(false);

  return (
    <Card style={styles.nameCard}>
      <BodyText style={styles.name}>{name}</BodyText>
      <CardButton
        iconName="edit"
        title={t(name ? 'addressInfo.changeName' : 'addressInfo.setAddressName')}
        onPress={() => setModalOpen(true)}
      />
      <NamedModal isOpen={isModalOpen} closeModal={() => setModalOpen(false)} name={name} onRename={onRename} />
    </Card>
  );
}
