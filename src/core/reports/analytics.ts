import { EventObserver } from '../helpers/EventObserver';

const events = new EventObserver<string>();

/** Records a tab visit or a main action. Only a name is taken, so that no value of the user can leave with it. */
export const logEvent = events.broadcast;

/** Plugs in a deployment's analytics service; without one the events go nowhere. */
export const addAnalyticsSender = events.subscribe;
