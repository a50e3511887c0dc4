import { type Answer, serviceText } from '@/core/answer';
import { Toast } from '@/core/toast';

/** Shows the sentence that came with an error status, where there is one. */
export function showServiceError(answer: Answer) {
  const message = answer.kind === 'failure' && serviceText(answer);
  if (message) Toast.show({ message, type: 'error' });
}
