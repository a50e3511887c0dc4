export * from './actions/authenticator';
export * from './actions/logout';
export * from './actions/preferences';
export * from './actions/referenceLists';
export * from './actions/restrictions';
export * from './actions/secondFactors';
export * from './actions/storageAddresses';
export * from './actions/subscriptions';
