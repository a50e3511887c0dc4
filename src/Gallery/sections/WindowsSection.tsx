/*
 * Opens each kind of window the app has, alone or two at once, along with what can happen while
 * one is open. The section keeps a list of open names, and small helpers turn a name into the
 * props that show and close its window. The first sheet also holds trials that raise questions,
 * alerts, toasts and another screen from within it.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { InputField } from '@/components/inputs/InputField';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { ConfirmModal } from '@/components/windows/ConfirmModal';
import { FullScreenModal } from '@/components/windows/FullScreenModal';
import { Modal } from '@/components/windows/Modal';
import { showAlert } from '@/components/windows/showAlert';
import { useTranslate } from '@/core/localeService';
import { push } from '@/core/navigationService';
import { Toast } from '@/core/toast';

import { Sample } from '../Sample';
import { SampleText } from '../SampleText';
import { chineseText, longWord } from '../sampleTexts';

/**
 * Each name gives a button and is the title of its sheet, if it has one. A name added here gets a
 * button at once, but also needs a window below that uses it.
 */
const names = [
  'Sheet',
  'Question',
  'Busy question',
  'Long question',
  'Long sheet',
  'Locked sheet',
  'Bare dialog',
  'Full screen',
] as const;
/**
 * Derived from the list, so a misspelt name in a helper call fails to compile.
 */
type Name = (typeof names)[number];

export function WindowsSection() {
  const t = useTranslate();
  // A list and not a single name, because two windows may be open together. The ordinary buttons
  // replace the whole list, while "Two at once" puts in both 'Sheet' and 'Question'.
  const [opened, setOpened] = useState<readonly Name[]>([]);
  // Kept here and not in the sheet, so the typed note is still there when the sheet is opened
  // again.
  const [note, setNote] = useState('');
  const isOpen = (name: Name) => opened.includes(name);
  // Returns a handler instead of closing at once, so it can be passed straight to a prop. It takes
  // out just its own name: with 'Sheet' and 'Question' open, closing 'Question' leaves 'Sheet'.
  const closer = (name: Name) => () => setOpened(opened.filter((other) => other !== name));
  // Dialogs take their open flag as visible and sheets as isOpen, hence two helpers over the same
  // state. This one sets no title, so each question passes its own or none.
  const dialog = (name: Name) => ({ visible: isOpen(name), closeModal: closer(name) });
  const sheet = (name: Name) => ({ isOpen: isOpen(name), closeModal: closer(name), title: name });

  return (
    <Sample title="Sheets and dialogs">
      {names.map((name) => (
        <Button key={name} title={name} onPress={() => setOpened([name])} />
      ))}
      <Button title="Two at once" onPress={() => setOpened(['Sheet', 'Question'])} />

      <BottomSheetModal {...sheet('Sheet')} modalBodyStyle={styles.stack}>
        <InputField title="Note" value={note} onChange={setNote} />
        <SheetTrials closeModal={closer('Sheet')} />
      </BottomSheetModal>
      <ConfirmModal
        {...dialog('Question')}
        title="Question"
        bodyText={t('added.outcomeUnknown', { thing: 'BTC' })}
        buttonText={t('added.delete')}
        isNegativeAction
        onPress={closer('Question')}
      />
      <ConfirmModal {...dialog('Busy question')} bodyText={chineseText} buttonText={t('added.ok')} disabled isLoading />
      <ConfirmModal
        {...dialog('Long question')}
        title={longWord}
        bodyText={longWord.repeat(9)}
        buttonText={chineseText}
        onPress={closer('Long question')}
      />
      <BottomSheetModal
        {...sheet('Long sheet')}
        footer={<Button title={t('added.ok')} onPress={closer('Long sheet')} />}
      >
        <SampleText>{chineseText.repeat(60)}</SampleText>
      </BottomSheetModal>
      <BottomSheetModal {...sheet('Locked sheet')} noClose>
        <Button title={t('added.ok')} onPress={closer('Locked sheet')} />
      </BottomSheetModal>
      <Modal {...dialog('Bare dialog')} fades label="Bare dialog" styleModal={styles.centred}>
        <Sample title="Bare dialog">
          <SampleText>Its caller draws the body.</SampleText>
        </Sample>
      </Modal>
      <FullScreenModal {...dialog('Full screen')} label="Full screen">
        <View style={styles.centred}>
          <Button title={t('added.close')} onPress={closer('Full screen')} />
        </View>
      </FullScreenModal>
    </Sample>
  );
}

/** What can happen while a window is open. */
function SheetTrials({ closeModal }: { closeModal: () => void }) {
  // Names the screen that the sheet was opened on. "Another screen" pushes the gallery again
  // without closing the sheet first, and the name helps tell the two apart from what lies beneath.
  const route = useRoute();
  // Belongs to the sheet's content, not to the section's list, so the inner question opens and
  // closes without touching the sheet.
  const [isAsking, setIsAsking] = useState(false);
  const [answers, setAnswers] = useState(0);

  // Counts only a "Yes". Dismissing the question closes it through closeModal and leaves the count
  // as it was.
  const answer = () => {
    setAnswers(answers + 1);
    setIsAsking(false);
  };
  // Closing only queues a state change, so the toast is requested before the sheet is redrawn as
  // closed. This shows a toast that appears just as its window goes away.
  const save = () => {
    closeModal();
    Toast.show({ type: 'success', message: 'Saved' });
  };

  return (
    <>
      <SampleText>
        Opened on {route.name}. Answers: {answers}
      </SampleText>
      <Button title="Ask" onPress={() => setIsAsking(true)} />
      <Button title="Alert" onPress={() => showAlert('Face ID', 'Too many failed attempts, please try again later')} />
      <Button title="Another screen" onPress={() => push('Gallery')} />
      <Button title="Refuse" onPress={() => Toast.show({ type: 'error', message: 'Refused' })} />
      <Button title="Save" onPress={save} />
      <ConfirmModal
        visible={isAsking}
        title="Inner question"
        bodyText="It lies above its sheet."
        buttonText="Yes"
        onPress={answer}
        closeModal={() => setIsAsking(false)}
      />
    </>
  );
}

/**
 * The centred style is used both on the bare dialog itself and on a view inside the full-screen
 * one; flex makes it fill the height, so the content can sit in the middle.
 */
const styles = StyleSheet.create({
  stack: { gap: 12 },
  centred: { flex: 1, justifyContent: 'center', padding: 32 },
});
