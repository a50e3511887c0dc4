import {
  type Answer,
  errorText,
  isOutcomeUnknown,
  type Rejection,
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
export function showRejection(rejection: Rejection, reason = errorText(rejection)) {
  if (rejection.status === 500 || rejection.code === TECHNICAL_WORK_CODE) return;
  const message = reason ?? translate(isOutcomeUnknown(rejection) ? 'added.noAnswer' : 'added.somethingWentWrong');
  Toast.show({ message, type: 'error' });
}
