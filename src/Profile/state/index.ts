export { getPersonalData } from './personalDataActions';
export type * from './records';
export { selectOwnName } from './selectors';
