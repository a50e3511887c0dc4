import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { copyText } from '@/platform/clipboard';

/** Puts a text on the clipboard and tells the user whether that worked. */
export async function copyWithNotice(
  text: string,
  notice = translate('app.copiedClipboardSuccessfully'),
): Promise<void> {
  if (await copyText(text)) Toast.show({ message: notice, type: 'success' });
  else Toast.show({ message: translate('added.somethingWentWrong'), type: 'error' });
}
