import {
  type Answer,
  errorText,
  isOutcomeUnknown,
  isRejected,
  serviceText,
  TECHNICAL_WORK_CODE,
} from '@/core/api/answer';
import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';

/** Shows the sentence that came with an error status, where there is one. */
export function showServiceError(answer: Answer) {
  const message = answer.kind === 'failure' && serviceText(answer);
  if (message) Toast.show({ message, type: 'error' });
}

/** Says why a spinner has ended with nothing to show. The client itself announces a status 500. */
export function showMissingAnswer(answer: Answer) {
  if (answer.kind === 'failure' && isOutcomeUnknown(answer) && answer.status !== 500)
    Toast.show({ message: translate('added.noAnswer'), type: 'error' });
}

/** For a write that must not fail in silence. The client itself announces a status 500 and maintenance. */
export function showRejection(answer: Answer, reason?: string, complete = (message: string) => message) {
  if (!isRejected(answer) || answer.status === 500 || answer.code === TECHNICAL_WORK_CODE) return;
  const fallback = isOutcomeUnknown(answer) ? 'added.noAnswer' : 'added.somethingWentWrong';
  const message = reason ?? errorText(answer) ?? translate(fallback);
  Toast.show({ message: complete(message), type: 'error' });
}
