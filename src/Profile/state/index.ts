export { getPersonalData } from './personalData/personalDataActions';
export type * from './records';
export { selectOwnName } from './selectors';
