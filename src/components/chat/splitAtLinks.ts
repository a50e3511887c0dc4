type LinkLine = { before: string; link: string; after: string };

/**
 * One line for each link, with the text that leads to it; none for a text without links. The blank that ends a link
 * gives way to the line break, and only the last line has an `after`.
 */
export function splitAtLinks(text: string): LinkLine[] {
  const [first = '', ...rest] = text.split(/(https?:\/\/\S+)/);
  const lines: LinkLine[] = [];
  for (let at = 0; at < rest.length; at += 2) {
    lines.push({
      before: at === 0 ? first : (rest[at - 1] ?? '').slice(1),
      link: rest[at] ?? '',
      after: at + 2 === rest.length ? (rest[at + 1] ?? '') : '',
    });
  }
  return lines;
}
