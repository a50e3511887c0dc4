type NewsRow = { before: string; link?: string; after?: string };

/** One row for each link, with the text that leads up to it; the last row also takes the rest. */
export function newsRows(text: string): NewsRow[] {
  // Texts stand at the even places, links at the odd ones.
  const pieces = text.split(/(https?:\/\/\S+)/);
  if (pieces.length === 1) return [{ before: text }];

  const rows: NewsRow[] = [];
  for (let place = 1; place < pieces.length; place += 2) {
    const lead = pieces[place - 1] ?? '';
    rows.push({
      // A new row needs no blank to part it from the link before.
      before: place === 1 ? lead : lead.slice(1),
      link: pieces[place],
      after: place === pieces.length - 2 ? pieces[place + 1] : '',
    });
  }
  return rows;
}
