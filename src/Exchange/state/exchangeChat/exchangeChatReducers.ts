import type { Failure } from '@/core/api/answer';

import type { ExchangeChatMessage } from '../records';
import { type ExchangeChatAction, exchangeChatActionTypes as types } from './exchangeChatActionTypes';

type ExchangeChatState = {
  loading: boolean;
  chatLanguagesLoading: boolean;
  errors: Failure | null;
  /** The language code of the room that the messages are from. */
  room: string | null;
  /** Oldest first. */
  messages: ExchangeChatMessage[];
  chatLanguages: string[];
  /** Undefined until it has been read. */
  countOnline?: number;
};

/** A busy room would otherwise grow for as long as it is open. */
const KEPT_MESSAGES = 200;

const initialExchangeChatState: ExchangeChatState = {
  loading: false,
  chatLanguagesLoading: false,
  errors: null,
  room: null,
  messages: [],
  chatLanguages: [],
};

export function ExchangeChatReducers(state = initialExchangeChatState, action: ExchangeChatAction): ExchangeChatState {
  switch (action.type) {
    case types.GET_EXCHANGE_MESSAGES: {
      const messages = action.room === state.room ? state.messages : [];
      return { ...state, errors: null, loading: true, room: action.room, messages };
    }
    case types.GET_EXCHANGE_MESSAGES_SUCCESS:
      return { ...state, loading: false, messages: action.messages.slice(-KEPT_MESSAGES) };
    case types.GET_EXCHANGE_MESSAGES_FAIL:
      return { ...state, loading: false };
    case types.GET_NEW_MESSAGE_EXCHANGE_FROM_SOCKET:
      // A message can come after an answer that already holds it.
      if (state.messages.some(({ id }) => id === action.message.id)) return state;
      return { ...state, messages: [...state.messages, action.message].slice(-KEPT_MESSAGES) };

    case types.SEND_EXCHANGE_MESSAGE:
    case types.SEND_EXCHANGE_MESSAGE_TO_SPAM:
    case types.GET_COUNT_ONLINE:
      return { ...state, errors: null };
    case types.SEND_EXCHANGE_MESSAGE_FAIL:
    case types.SEND_EXCHANGE_MESSAGE_TO_SPAM_FAIL:
      return { ...state, errors: action.errors ?? null };
    case types.GET_COUNT_ONLINE_SUCCESS:
      return action.countOnline === state.countOnline ? state : { ...state, countOnline: action.countOnline };

    case types.GET_CHAT_EXCHANGE_LANGUAGES:
      return { ...state, errors: null, chatLanguagesLoading: true };
    case types.GET_CHAT_EXCHANGE_LANGUAGES_SUCCESS:
      return { ...state, chatLanguagesLoading: false, chatLanguages: action.chatLanguages };
    case types.GET_CHAT_EXCHANGE_LANGUAGES_FAIL:
      return { ...state, chatLanguagesLoading: false };
    default:
      return state;
  }
}
