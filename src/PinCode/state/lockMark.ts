import { deviceStorage } from '@/core/deviceStorage';

const KEY = 'AppIsBlocked';

/** Carries a lock-out across a restart. It only says that the service should be asked: the lock itself is there. */
export const lockMark = {
  isSet: async () => (await deviceStorage.getItem(KEY)) === 'true',
  set: () => deviceStorage.trySetItem(KEY, 'true'),
  clear: () => deviceStorage.trySetItem(KEY, 'false'),
};
