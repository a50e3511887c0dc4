export * from './actions/dictionaries';
export * from './actions/offerLists';
export * from './actions/offerWrites';
