import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

type Payload = { name?: string; params?: object; pop?: boolean };

/** A navigator's router that changes the payload of each `navigate` before it is carried out. */
export const adjustingNavigate =
  (adjust: (payload: Payload, state: NavigationState) => Payload) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) => {
      const { type, payload = {} } = action;
      const adjusted = type === 'NAVIGATE' ? { ...action, payload: { ...payload, ...adjust(payload, state) } } : action;
      return original.getStateForAction(state, adjusted, options);
    },
  });
