/*
 * Builds drafts for the tests by replaying events from an empty draft through the real reducer.
 */
import { type Draft, type DraftEvent, draftReducer, emptyDraft } from './draft';

export const addresses = {
  BTC: `1${'a'.repeat(33)}`,
  PZM: 'PRIZM-AAAA-BBBB-CCCC-DDDDD',
  ZOR: 'z'.repeat(67),
};

export const draftAfter = (ticker: string, ...events: DraftEvent[]): Draft =>
  events.reduce(draftReducer, emptyDraft(ticker));

export const entered = (text: string): DraftEvent => ({ type: 'addressEntered', text });

export const amount = (text: string): DraftEvent => ({ type: 'sumEntered', text });

/**
 * Without `more` the optional fields are absent, not empty, and `takeScan` treats the two
 * differently.
 */
export const scanned = (
  address: string,
  more?: { amount?: string; comment?: string; publicKey?: string },
): DraftEvent => ({
  type: 'scanned',
  scan: { kind: 'payment', address, ...more },
});
