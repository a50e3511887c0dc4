import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { height } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { type PickedPicture, pickPicture, type PictureSource, pictureSources } from '@/platform/pickPicture';

type Props = { disabled: boolean; onPicked: (picture: PickedPicture) => void };

const CHOICES = { camera: 'added.takePhoto', library: 'added.chooseFromLibrary' } as const;
const MISHAPS = {
  denied: 'sendTransacrion.weNeedYourPermissionToUseYourCamera',
  failed: 'chat.imageLoadingError',
} as const;

/** The paper clip, and the sheet that asks where the picture comes from. */
export function AttachButton({ disabled, onPicked }: Props) {
  const t = useTranslate();
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };

  const pick = async (source: PictureSource) => {
    setOpen(false);
    const outcome = await pickPicture(source);
    if (typeof outcome === 'object') onPicked(outcome);
    else if (outcome !== 'cancelled') Toast.show({ message: t(MISHAPS[outcome]), type: 'error' });
  };

  return (
    <>
      <IconButton iconName="clip" label={t('added.attachPicture')} size={24} disabled={disabled} onPress={open} />
      <BottomSheetModal
        isOpen={isOpen}
        closeModal={() => setOpen(false)}
        title={t('chat.imageSizeMustNotExceed')}
        modalBodyStyle={styles.choices}
      >
        {pictureSources.map((source) => (
          <Button key={source} title={t(CHOICES[source])} onPress={() => pick(source)} />
        ))}
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { gap: height(12) },
});
