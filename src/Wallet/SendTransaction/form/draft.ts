// All that the user has put into the withdrawal form. What the service says of it is never kept here.
import { isWellFormedAddress, normalizeAddress } from '../../rules/addressFormat';
import type { CoinQrScan } from '../../rules/coinQrText';
import { limitComment } from '../../rules/comment';
import { settleAmount } from '../../rules/settleAmount';
import type { TrustedAddress } from '../../state/trustedAddresses/trustedAddressRecords';
import type { NetworkFeePriority, WithdrawalRefill } from '../../state/withdrawalRecords';

/** Where ZOR is paid from. The texts only tell the two choices apart; they are neither shown nor sent. */
export const zorSources = { trade: 'С торгового баланса', structure: 'С баланса в структуре' } as const;
type ZorSource = (typeof zorSources)[keyof typeof zorSources];

export type Field = 'address' | 'publicKey' | 'sum' | 'comment';

export type Draft = {
  walletName: string;
  address: string;
  /** The address stands as it was scanned. */
  checkQR: boolean;
  /** The last scan was no address of this coin. */
  isAnotherAddress: boolean;
  publicKey: string;
  /** The key of a typed or scanned PZM address has yet to be asked for. */
  needsKeyLookup: boolean;
  sum: string;
  publicMessage: string;
  /** A comment that came with a trusted address or a scan may be a MEMO, which is right for that destination only. */
  broughtComment?: { destination: string; text: string };
  selectedZORBalance: ZorSource;
  selectedStructureAddress: string;
  networkFeePriority: NetworkFeePriority;
  focus?: Field;
  /** Goes up whenever the service is to be asked about the same destination afresh. */
  checkRound: number;
  /** A press that waits for the service's word on the destination. */
  waitingPress?: 'withdrawAll' | 'next';
};

export type DraftEvent =
  | { type: 'focused' | 'left'; field: Field }
  | { type: 'addressEntered' | 'keyTyped' | 'sumEntered' | 'commentTyped'; text: string }
  | { type: 'scanned'; scan: CoinQrScan }
  | { type: 'trustedChosen'; trusted: TrustedAddress }
  | { type: 'keyLookedUp'; address: string; publicKey?: string }
  | { type: 'sourceChosen'; source: ZorSource; structureAddress: string }
  | { type: 'structureAddressChosen' | 'structureAddressesCame'; structureAddress: string }
  | { type: 'priorityChosen'; priority: NetworkFeePriority }
  | { type: 'refilled'; refill: WithdrawalRefill }
  | { type: 'withdrawAllPressed' | 'nextPressed' | 'waitEnded' | 'returned' | 'outdated' };

export type ChangeDraft = (event: DraftEvent) => void;

export const emptyDraft = (walletName: string): Draft => ({
  walletName,
  address: '',
  checkQR: false,
  isAnotherAddress: false,
  publicKey: '',
  needsKeyLookup: false,
  sum: '',
  publicMessage: '',
  selectedZORBalance: zorSources.trade,
  selectedStructureAddress: '',
  networkFeePriority: 'MEDIUM',
  checkRound: 0,
});

export const destinationOf = (draft: Draft): string => normalizeAddress(draft.walletName, draft.address);

export const isFromStructure = (draft: Draft): boolean => draft.selectedZORBalance === zorSources.structure;

/** A new destination takes nothing over from the way the old one came. */
function withAddress(draft: Draft, address: string): Draft {
  const next = { ...draft, address, checkQR: false, isAnotherAddress: false, needsKeyLookup: false };
  const brought = draft.broughtComment;
  return brought ? { ...next, publicMessage: brought.destination === destinationOf(next) ? brought.text : '' } : next;
}

const withBroughtComment = (draft: Draft, text: string): Draft => ({
  ...draft,
  publicMessage: text,
  broughtComment: { destination: destinationOf(draft), text },
});

const withAddressToLookUp = (draft: Draft, address: string): Draft => ({
  ...withAddress(draft, address),
  needsKeyLookup: draft.walletName === 'PZM' && isWellFormedAddress('PZM', address),
});

function enterAddress(draft: Draft, address: string): Draft {
  const retyped = { ...draft, address, isAnotherAddress: false };
  return destinationOf(retyped) === destinationOf(draft) ? retyped : withAddressToLookUp(draft, address);
}

function leaveField(draft: Draft, field: Field): Draft {
  // A phone may report the focus of the next field before the end of this one.
  const left = { ...draft, focus: draft.focus === field ? undefined : draft.focus };
  if (field === 'address') return { ...left, isAnotherAddress: false, checkRound: draft.checkRound + 1 };
  return field === 'sum' ? { ...left, sum: draft.sum && settleAmount(draft.walletName, draft.sum) } : left;
}

/**
 * A field that the code does not name keeps its text, but for a comment that was brought, since one address has many
 * MEMOs, and for the public key, which was another address's.
 */
function takeScan(draft: Draft, scan: CoinQrScan): Draft {
  if (scan.kind === 'foreign') return { ...draft, isAnotherAddress: true };
  const { address, amount = draft.sum, publicKey = '', comment } = scan;
  const next = { ...withAddressToLookUp(draft, address), checkQR: true, sum: amount, publicKey };
  return comment !== undefined || draft.broughtComment ? withBroughtComment(next, comment ?? '') : next;
}

/** Without a comment of its own it keeps only one that was typed. */
function takeTrusted(draft: Draft, { address, public_key, comment }: TrustedAddress): Draft {
  const next = { ...withAddress(draft, address), publicKey: public_key || draft.publicKey };
  return comment || draft.broughtComment ? withBroughtComment(next, limitComment(comment ?? '')) : next;
}

/** An address without a key at the service keeps only a key that was scanned with it. */
function takeKey(draft: Draft, address: string, publicKey?: string): Draft {
  if (!draft.needsKeyLookup || address !== destinationOf(draft)) return draft;
  return { ...draft, needsKeyLookup: false, publicKey: publicKey ?? (draft.checkQR ? draft.publicKey : '') };
}

function edit(draft: Draft, event: DraftEvent): Draft {
  switch (event.type) {
    case 'focused':
      return { ...draft, focus: event.field, isAnotherAddress: draft.isAnotherAddress && event.field !== 'address' };
    case 'left':
      return leaveField(draft, event.field);
    case 'addressEntered':
      return enterAddress(draft, event.text);
    case 'keyTyped':
      return { ...draft, publicKey: event.text, needsKeyLookup: false };
    case 'keyLookedUp':
      return takeKey(draft, event.address, event.publicKey);
    case 'sumEntered':
      return { ...draft, sum: event.text };
    case 'commentTyped':
      return { ...draft, publicMessage: limitComment(event.text), broughtComment: undefined };
    case 'scanned':
      return takeScan(draft, event.scan);
    case 'trustedChosen':
      return takeTrusted(draft, event.trusted);
    case 'sourceChosen':
      return {
        ...withAddress(draft, ''),
        sum: '',
        selectedZORBalance: event.source,
        selectedStructureAddress: event.structureAddress,
      };
    case 'structureAddressChosen':
      return { ...draft, sum: '', selectedStructureAddress: event.structureAddress };
    case 'structureAddressesCame':
      return { ...draft, selectedStructureAddress: event.structureAddress };
    case 'priorityChosen':
      return { ...draft, networkFeePriority: event.priority };
    case 'refilled':
      return refill(draft, event.refill);
    case 'withdrawAllPressed':
      return { ...draft, waitingPress: 'withdrawAll' };
    case 'nextPressed':
      return { ...draft, waitingPress: 'next', checkRound: draft.checkRound + 1 };
    case 'returned':
    case 'outdated':
      return { ...draft, checkRound: draft.checkRound + 1 };
    case 'waitEnded':
      return draft;
  }
}

function refill(draft: Draft, { walletName, address, sum, publicMessage, publicKey }: WithdrawalRefill): Draft {
  if (walletName !== draft.walletName) return draft;
  const checkQR = draft.checkQR && address === destinationOf(draft);
  const broughtComment = draft.broughtComment?.text.trim() === publicMessage ? draft.broughtComment : undefined;
  return { ...withAddress(draft, address), checkQR, sum, publicMessage, broughtComment, publicKey };
}

export function draftReducer(draft: Draft, event: DraftEvent): Draft {
  // Whatever the user does next takes back a press that still waits.
  const keepsPress = ['left', 'keyLookedUp', 'structureAddressesCame', 'outdated'].includes(event.type);
  return edit(keepsPress ? draft : { ...draft, waitingPress: undefined }, event);
}
