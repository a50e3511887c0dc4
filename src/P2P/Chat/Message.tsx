import { memo, use } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { type BubbleTone, DarkBubbleContext } from '@/components/chat/bubbleTones';
import { ChatBubble } from '@/components/chat/ChatBubble';
import { DayLine } from '@/components/chat/DayLine';
import { BubbleText, ChatLink, LinkedText } from '@/components/chat/LinkedText';
import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { dealStatusColors } from '../rules/dealStatusColor';
import type { ChatMessage } from '../state/chat/chatRecords';
import { formatMessage } from './formatMessage';

export type Author = 'own' | 'seller' | 'buyer' | 'arbitrator';

type Props = {
  message: ChatMessage;
  author: Author;
  previousTime: string | undefined;
  onOpenPicture: (address: string) => void;
};

const PLAIN_TYPES = [0, 4];
const TONES_OF_TYPES: Partial<Record<number, BubbleTone>> = { 1: 'info', 2: 'success', 3: 'danger' };

const toneOf = (author: Author, type: number): BubbleTone =>
  author === 'own' ? 'own' : (TONES_OF_TYPES[type] ?? (author === 'arbitrator' ? 'staff' : 'other'));

/** Memoized, since a long chat is one column, all of which is visited for each new message. */
export const Message = memo(function Message({ message, author, previousTime, onOpenPicture }: Props) {
  const t = useTranslate();
  const { chat_create_time: time, chat_message: text, message_type: type } = message;
  const name = message.user?.name ?? '';
  const picture = message.chat_list_files?.[0];
  const isOwn = author === 'own';
  const isParty = author === 'seller' || author === 'buyer';
  const Words = isOwn || PLAIN_TYPES.includes(type) ? LinkedText : FormattedText;

  return (
    <>
      <DayLine time={time} previousTime={previousTime} />
      <ChatBubble
        tone={toneOf(author, type)}
        time={time}
        author={isParty ? `${name} (${t(`dealDetail.${author}`)})` : name}
        authorColor={isParty ? undefined : dealStatusColors.arbitration}
      >
        {picture ? <PictureItem isOwn={isOwn} onPress={() => onOpenPicture(picture)} /> : <Words text={text} />}
      </ChatBubble>
    </>
  );
});

function FormattedText({ text }: { text: string }) {
  const formatted = formatMessage(text);
  if (typeof formatted === 'string') return <LinkedText text={formatted} />;

  return (
    <BubbleText>
      {formatted.map((piece, index) =>
        piece.kind === 'link' ? (
          <ChatLink key={index} url={piece.text} />
        ) : (
          <BubbleText key={index} style={piece.kind === 'bold' && styles.bold}>
            {piece.text}
          </BubbleText>
        ),
      )}
    </BubbleText>
  );
}

function PictureItem({ isOwn, onPress }: { isOwn: boolean; onPress: () => void }) {
  const t = useTranslate();
  const isOnDark = use(DarkBubbleContext);

  return (
    <Touchable onPress={onPress} style={[styles.picture, isOwn && styles.ownPicture]}>
      <BubbleText selectable={false} style={styles.pictureName}>
        {t('chat.screenshot')}
      </BubbleText>
      <AppIcon name="clip" size={sp(18)} style={isOnDark ? darkModeStyles.blueColor : styles.clip} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: fontFamily.Roboto700 },
  picture: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  ownPicture: { flexDirection: 'row-reverse' },
  pictureName: { fontFamily: fontFamily.Roboto500 },
  clip: { color: Colors.BLUE },
});
