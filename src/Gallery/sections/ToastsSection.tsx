/*
 * Offers each sample toast at both edges of the screen, two groups of four buttons, so the same
 * notice can be compared in both places.
 */
import { Button } from '@/components/buttons/Button';
import { RootToast, Toast, type ToastOptions } from '@/core/toast';

import { Sample } from '../Sample';
import { chineseText, longWord } from '../sampleTexts';

/**
 * The keys become button titles and React keys; only the values reach the toast.
 */
const notices: Record<string, ToastOptions> = {
  success: { type: 'success', message: 'Saved' },
  error: { type: 'error', message: 'Refused' },
  warning: { type: 'warning', message: chineseText },
  long: { type: 'error', message: longWord },
};

export function ToastsSection() {
  return Object.entries({ Top: Toast, Bottom: RootToast }).map(([edge, toast]) => (
    <Sample key={edge} title={`${edge} edge`}>
      {Object.entries(notices).map(([name, notice]) => (
        <Button key={name} title={`${edge} ${name}`} onPress={() => toast.show(notice)} />
      ))}
    </Sample>
  ));
}
