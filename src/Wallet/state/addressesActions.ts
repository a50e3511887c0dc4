export * from './addresses/destinationChecks';
export * from './addresses/ownAddresses';
export * from './addresses/structures';
