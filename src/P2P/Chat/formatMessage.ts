import { splitAtLinks } from '@/components/chat/splitAtLinks';

type Piece = { kind: 'plain' | 'bold' | 'link'; text: string };

const OPEN = '<b>';
const CLOSE = '</b>';

/** Only the first span turns bold; one that is never closed runs to the end. */
function withBoldSpan(text: string): Piece[] {
  const [, before = text, bold = '', after = ''] = /^(.*?)<b>(.*?)(?:<\/b>(.*))?$/s.exec(text) ?? [];
  return [
    { kind: 'plain', text: before },
    { kind: 'bold', text: bold },
    { kind: 'plain', text: after },
  ];
}

/**
 * A message of the service, which may hold a bold span: the pieces of one line or, where the span is missing or would
 * get in the way of links, a text to show like any other.
 */
export function formatMessage(text: string): Piece[] | string {
  if (!text.includes(OPEN)) return text;
  const [line, ...furtherLines] = splitAtLinks(text);
  if (!line) return withBoldSpan(text);

  const plainText = text.replaceAll(OPEN, '').replaceAll(CLOSE, '');
  const { before, link, after } = line;
  if (furtherLines.length > 0 || link.includes(OPEN)) return plainText;

  const linkPiece: Piece = { kind: 'link', text: link };
  const spanStart = before.indexOf(OPEN);
  if (spanStart < 0) return [{ kind: 'plain', text: before }, linkPiece, ...withBoldSpan(after)];
  const isLinkInSpan = !before.includes(CLOSE, spanStart);
  return isLinkInSpan ? plainText : [...withBoldSpan(before), linkPiece, { kind: 'plain', text: after }];
}
