import { PlainScreen } from '@/components/PlainScreen';

export const ChatScreen = () => <PlainScreen title="chat.chat" />;
