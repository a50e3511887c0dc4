import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { SampleText } from './SampleText';

type Props<Choice> = {
  label: string;
  choices: readonly Choice[];
  chosen?: string;
  onChoose: (choice: Choice) => void;
};

export function Chips<Choice extends string>({ label, choices, chosen, onChoose }: Props<Choice>) {
  const isDarkMode = useIsDarkMode();

  return (
    <View role="tablist" aria-label={label} style={styles.chips}>
      {choices.map((choice) => (
        <Touchable
          key={choice}
          adjoins
          role="tab"
          aria-selected={choice === chosen}
          onPress={() => onChoose(choice)}
          style={styles.room}
        >
          <View style={[styles.chip, isDarkMode && darkModeStyles.noneColor, choice === chosen && styles.chosen]}>
            <SampleText style={choice === chosen && styles.chosenText}>{choice}</SampleText>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  room: { minWidth: 44, minHeight: 44, justifyContent: 'center', paddingHorizontal: 3 },
  chip: {
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 100,
    backgroundColor: Colors.LAVENDER,
  },
  chosen: { backgroundColor: Colors.BLUE },
  chosenText: { color: Colors.WHITE },
});
