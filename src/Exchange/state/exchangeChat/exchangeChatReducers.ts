import type { Failure } from '@/core/answer';

import type { ExchangeChatMessage } from '../records';
import type { ExchangeChatAction } from './exchangeChatActionTypes';

export type ExchangeChatState = {
  loading: boolean;
  chatLanguagesLoading: boolean;
  errors: Failure | null;
  /** Oldest first. */
  messages: ExchangeChatMessage[];
  chatLanguages: string[];
  countOnline: number;
};

export const initialExchangeChatState: ExchangeChatState = {
  loading: false,
  chatLanguagesLoading: false,
  errors: null,
  messages: [],
  chatLanguages: [],
  countOnline: 0,
};

export function ExchangeChatReducers(state = initialExchangeChatState, _action: ExchangeChatAction): ExchangeChatState {
  return state;
}
