/*
 * Renders a plain screen that is given only the confirmation title.
 */
import { PlainScreen } from '@/components/PlainScreen';

export const ConfirmTransactionWithPin = () => <PlainScreen title="sendTransacrion.confirmation" />;
