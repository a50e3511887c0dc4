export type * from './deals/dealRecords';
export type * from './offerRecords';
export type * from './p2p/p2pRecords';
export * from './selectors';
export * from './deals/dealActions';
export * from './p2p/p2pActions';
