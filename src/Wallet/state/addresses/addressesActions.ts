export * from './actions/destinationChecks';
export * from './actions/ownAddresses';
export * from './actions/structures';
