import { Platform, Text, type TextProps } from 'react-native';

type Props = Pick<TextProps, 'ellipsizeMode' | 'style'> & { text?: string };

const KEPT_END = 8;
const keepBlanks: object = { whiteSpace: 'pre' };
const asRow: object = { display: 'flex', flexDirection: 'row' };

/** A text on one line. `ellipsizeMode` "middle" keeps both ends of an address, in a browser too. */
export function OneLine({ text = '', ellipsizeMode, style }: Props) {
  if (Platform.OS !== 'web' || ellipsizeMode !== 'middle') {
    return (
      <Text numberOfLines={1} ellipsizeMode={ellipsizeMode} style={style}>
        {text}
      </Text>
    );
  }

  // A browser cuts only at the end, so the last letters stand apart from the part that is cut.
  const letters = Array.from(text);
  return (
    <Text numberOfLines={1} style={[style, asRow]}>
      <Text numberOfLines={1} style={keepBlanks}>
        {letters.slice(0, -KEPT_END).join('')}
      </Text>
      <Text style={keepBlanks}>{letters.slice(-KEPT_END).join('')}</Text>
    </Text>
  );
}
