import { deviceStorage } from './deviceStorage';
import { getCurrentRoute, restart, showTechnicalWork } from './navigationService';

/** Grows as maintenance begins and ends. */
let turn = 0;
let isEndTold = false;

const enter = (isOn: boolean): void => {
  turn++;
  isEndTold = false;
  void deviceStorage.trySetItem('isTechnicalWork', String(isOn));
  if (isOn) showTechnicalWork();
  else restart();
};

/** The feed tells of maintenance, and so does every answer, but not at the same time. */
export const maintenance = {
  /** To be asked for as a request leaves: its answer tells nothing of what has begun or ended since. */
  turn: () => turn,

  hearAnswer: (isOn: boolean, sentIn: number): void => {
    const isShown = getCurrentRoute()?.name === 'TechnicalWork';
    if (isOn === isShown || sentIn !== turn) return;
    enter(isOn);
    isEndTold = !isOn;
  },

  hearFeed: (isOn: boolean): void => {
    // To begin anew once more would close what the user has opened since.
    if (isOn || !isEndTold) enter(isOn);
    isEndTold = false;
  },
};
