import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { fontFamily, width } from '@/core/config';
import { formatDate, type ServiceDate } from '@/core/dates';
import { useTranslate } from '@/core/localeService';

import { TapArea } from '../buttons/TapArea';
import { Touchable } from '../buttons/Touchable';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { BodyText, Caption } from '../typography/texts';
import { bubbleFills, type BubbleTone, DarkBubbleContext } from './bubbleTones';

type Props = {
  /** "own" stands at the right under the time and "You"; all others at the left, under the author and the time. */
  tone: BubbleTone;
  time: ServiceDate;
  author?: string;
  authorColor?: string;
  /** Marks at the two ends of the author's line. */
  beforeAuthor?: ReactNode;
  afterTime?: ReactNode;
  /** A control at the right of the bubble. */
  aside?: ReactNode;
  /** For a tap on the author's line or on the bubble. */
  onPress?: () => void;
  children: ReactNode;
};

/** One message of a chat. */
export function ChatBubble({ aside, children, ...props }: Props) {
  const { tone, onPress } = props;
  const isDark = useDarkLook();
  const isOwn = tone === 'own';
  const bubbleStyle = [
    styles.bubble,
    isOwn ? styles.ownBubble : styles.otherBubble,
    isOwn && isDark && darkModeStyles.darkBlueLineBorder,
    { backgroundColor: bubbleFills[tone][isDark ? 'dark' : 'light'] },
  ];

  return (
    <View testID="chat-message" style={[styles.message, isOwn && styles.ownMessage]}>
      {isOwn ? <OwnHead time={props.time} /> : <AuthorHead {...props} />}
      <View style={[styles.row, !aside && styles.narrow]}>
        <DarkBubbleContext value={isDark && tone !== 'staff'}>
          {onPress ? (
            // The author's line is the control that screen readers and the keyboard reach; the links stay their own.
            <TapArea onPress={onPress} style={bubbleStyle}>
              {children}
            </TapArea>
          ) : (
            <View style={bubbleStyle}>{children}</View>
          )}
        </DarkBubbleContext>
        {aside}
      </View>
    </View>
  );
}

const Time = ({ time }: Pick<Props, 'time'>) => <Caption>{formatDate(time, 'HH:mm')}</Caption>;

function OwnHead({ time }: Pick<Props, 'time'>) {
  const t = useTranslate();

  return (
    <View style={styles.row}>
      <Time time={time} />
      <BodyText style={styles.author}>{t('chat.you')}</BodyText>
    </View>
  );
}

function AuthorHead({ author, authorColor, time, beforeAuthor, afterTime, onPress }: Omit<Props, 'children'>) {
  const line = (
    <>
      {beforeAuthor}
      <BodyText numberOfLines={1} style={[styles.author, authorColor ? { color: authorColor } : null]}>
        {author}
      </BodyText>
      <Time time={time} />
      {afterTime}
    </>
  );

  return onPress ? (
    <Touchable adjoins onPress={onPress} style={styles.row}>
      {line}
    </Touchable>
  ) : (
    <View style={styles.row}>{line}</View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'flex-start', gap: width(4), paddingVertical: width(6) },
  ownMessage: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8), maxWidth: '100%' },
  narrow: { maxWidth: '85%' },
  author: { flexShrink: 1, fontFamily: fontFamily.Roboto500 },
  bubble: { flexShrink: 1, paddingHorizontal: width(14), paddingVertical: width(10), borderRadius: width(14) },
  // Its fill is that of the screen's ground.
  ownBubble: { borderTopRightRadius: 0, borderWidth: 1, borderColor: Colors.INPUT_BORDER_COLOR },
  otherBubble: { borderTopLeftRadius: 0 },
});
