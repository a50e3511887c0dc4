import { use } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { fontFamily, sp } from '@/core/config';

import { TextLink } from '../buttons/TextLink';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { DarkBubbleContext } from './bubbleTones';
import { openLink } from './openLink';
import { splitAtLinks } from './splitAtLinks';

/** A selectable text in the colour that its bubble needs. */
export function BubbleText({ style, ...props }: TextProps) {
  const isOnDark = use(DarkBubbleContext);
  return <Text selectable {...props} style={[styles.text, isOnDark && darkModeStyles.textWhiteColor, style]} />;
}

/** A link inside a `BubbleText`. It opens exactly as written, since paths tell capitals from small letters. */
export function ChatLink({ url }: { url: string }) {
  const isOnDark = use(DarkBubbleContext);

  return (
    <TextLink onPress={() => openLink(url)} style={[styles.link, isOnDark && darkModeStyles.blueColor]}>
      {url}
    </TextLink>
  );
}

/** The text of a message, with a line for each of its links. */
export function LinkedText({ text }: { text: string }) {
  const lines = splitAtLinks(text);
  if (lines.length === 0) return <BubbleText>{text}</BubbleText>;

  return lines.map(({ before, link, after }, index) => (
    <BubbleText key={index}>
      {before}
      <ChatLink url={link} />
      {after}
    </BubbleText>
  ));
}

const styles = StyleSheet.create({
  text: { ...Font.font, lineHeight: sp(20) },
  link: { fontFamily: fontFamily.RobotoItalic, textDecorationLine: 'underline', color: Colors.TEXT_COLOR },
});
