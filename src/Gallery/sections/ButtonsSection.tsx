import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CardButton } from '@/components/buttons/CardButton';
import { FloatingButton, floatingButtonRoom } from '@/components/buttons/FloatingButton';
import { IconButton } from '@/components/buttons/IconButton';
import { SplitButton } from '@/components/buttons/SplitButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { ListItem } from '@/components/lists/ListItem';
import { Colors } from '@/components/theme/Colors';
import { useTranslate } from '@/core/localeService';

import { Sample } from '../Sample';
import { SampleText } from '../SampleText';
import { chineseText, longWord } from '../sampleTexts';

export function ButtonsSection() {
  const t = useTranslate();
  const [presses, setPresses] = useState(0);
  const [isChecked, setIsChecked] = useState(false);
  const press = () => setPresses(presses + 1);

  return (
    <>
      <Sample title={`Presses: ${presses}`} inRow>
        <IconButton iconName="copy" label={t('added.copy')} onPress={press} />
        <IconButton iconName="star_fill" label="Coloured" color={Colors.YELLOW} size={24} onPress={press} />
        <IconButton iconName="trash" label="Disabled glyph" disabled onPress={press} />
        <Touchable role="checkbox" aria-checked={isChecked} onPress={() => setIsChecked(!isChecked)}>
          <SampleText>Touchable: {isChecked ? 'on' : 'off'}</SampleText>
        </Touchable>
      </Sample>
      <Sample title="Button">
        <Button title={t('added.reload')} onPress={press} />
        <Button title="Disabled" disabled onPress={press} />
        <Button title="Loading" isLoading onPress={press} />
        <Button title="No border, transparent" noBorder transparent onPress={press} />
        <Button title={longWord} onPress={press} />
        <Button title={chineseText} onPress={press} />
      </Sample>
      <Sample title="SplitButton, CardButton, TextLink, FloatingButton">
        <SplitButton primary={{ title: 'Next', onPress: press }} secondary={{ title: chineseText, onPress: press }} />
        <SplitButton
          primary={{ title: 'Busy half', onPress: press, disabled: true, isLoading: true }}
          secondary={{ title: 'Barred half', onPress: press, disabled: true }}
        />
        <CardButton title="Share" iconName="share" onPress={press} />
        <CardButton title={longWord} onPress={press} />
        <SampleText>
          A text with <TextLink onPress={press}>a link</TextLink> in it.
        </SampleText>
        <View style={{ height: floatingButtonRoom }}>
          <FloatingButton label="Add" onPress={press} />
        </View>
      </Sample>
      <Sample title="ListItem">
        <ListItem
          leftElement={<AppIcon name="wallet" size={22} />}
          bodyElement={<SampleText>With all three slots</SampleText>}
          rightElement={<AppIcon name="right_short" />}
          styleBody={{ marginHorizontal: 12 }}
          onPress={press}
        />
        <ListItem bodyElement={<SampleText>Disabled, without padding</SampleText>} disabled noPadding onPress={press} />
        <ListItem
          bodyElement={<SampleText numberOfLines={1}>{longWord}</SampleText>}
          rightElement={<AppIcon name="check" />}
        />
      </Sample>
    </>
  );
}
