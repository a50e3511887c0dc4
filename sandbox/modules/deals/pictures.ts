// The pictures of the chats.
import { randomUUID } from 'node:crypto';

import type { Account } from '../../frame/accounts';
import { sandboxState } from '../../frame/module';
import type { Sandbox } from '../../frame/sandbox';
import { type Deal, partiesOf } from './record';

/** Only the uploader may see it, until it is posted in a deal: then both parties may. */
type Picture = { uploader: Account; viewers: Set<Account>; contentType: string; content: Buffer };

export const picturesOf = sandboxState(() => new Map<string, Picture>());

const signatures: [contentType: string, start: RegExp][] = [
  ['image/png', /^\x89PNG/],
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF.{4}WEBP/s],
  ['image/heic', /^.{4}ftyp(hei|mif)/s],
];

/** Judged by the content, since the name and the type of an upload are whatever its sender says. */
export const pictureType = (content: Buffer): string | undefined =>
  signatures.find(([, start]) => start.test(content.toString('latin1', 0, 12)))?.[0];

/** Gives the path at which the picture is served. */
export const storePicture = (sandbox: Sandbox, uploader: Account, contentType: string, content: Buffer): string => {
  const name = randomUUID();
  picturesOf(sandbox).set(name, { uploader, viewers: new Set([uploader]), contentType, content });
  return `/v2/mobile/chat/file?name=${name}`;
};

export const pictureAt = (sandbox: Sandbox, address: string): Picture | undefined =>
  picturesOf(sandbox).get(new URLSearchParams(address.split('?')[1]).get('name') ?? '');

export const showToParties = (picture: Picture | undefined, deal: Deal): void => {
  for (const party of partiesOf(deal)) picture?.viewers.add(party);
};

/** A picture for the parties whom the sandbox plays. */
export const storeReceipt = (sandbox: Sandbox, deal: Deal, uploader: Account): string => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="360" height="480" font-family="sans-serif"
text-anchor="middle"><rect width="360" height="480" fill="#fff"/><circle cx="180" cy="140" r="56" fill="#47bc35"/>
<path d="M152 140l20 20 38-40" fill="none" stroke="#fff" stroke-width="10"/>
<text x="180" y="270" font-size="32">${deal.sum.toFixed()} ${deal.fiat}</text>
<text x="180" y="320" font-size="20" fill="#627d98">No. ${deal.id}</text></svg>`;
  const path = storePicture(sandbox, uploader, 'image/svg+xml', Buffer.from(drawing));
  showToParties(pictureAt(sandbox, path), deal);
  return path;
};
