export type * from './dealRecords';
export type * from './offerRecords';
export type * from './p2pRecords';
export * from './selectors';
export * from './dealActions';
export * from './p2pActions';
