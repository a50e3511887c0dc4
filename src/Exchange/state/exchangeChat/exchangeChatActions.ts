import { errorsOf, serviceText } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { removeDuplicate } from '@/core/appHelpers';
import { isNumeric, type Numeric } from '@/core/decimal';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import { showMissingAnswer, showServiceError } from '@/store/showServiceError';
import type { AppThunk, RequestThunk } from '@/store/types';

import { selectChatMessages, selectCountOnline } from '../selectors';
import { exchangeChatActionTypes as types } from './exchangeChatActionTypes';
import { readChatMessage } from './readChatMessage';

/** Loads the latest messages of a room, which is named by its language code. */
export const getMessages =
  (room: string): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_EXCHANGE_MESSAGES, room });
    const heldCount = selectChatMessages(getState()).length;
    const answer = await apiClient.get<{ messages?: unknown } | null>(
      '/v2/mobile/trading/chat',
      { lang: room.toLowerCase() },
      { slot: 'exchangeChat.messages' },
    );
    if (answer.kind === 'success' && Array.isArray(answer.params?.messages)) {
      const sent = answer.params.messages.flatMap((message) => readChatMessage(message) ?? []);
      const pushedMeanwhile = selectChatMessages(getState()).slice(heldCount);
      dispatch({ type: types.GET_EXCHANGE_MESSAGES_SUCCESS, messages: removeDuplicate(sent, pushedMeanwhile, 'id') });
    } else if (answer.kind !== 'cancelled') {
      dispatch({ type: types.GET_EXCHANGE_MESSAGES_FAIL });
    }
    return answer;
  };

export const getChatLanguages = (): RequestThunk => async (dispatch) => {
  dispatch({ type: types.GET_CHAT_EXCHANGE_LANGUAGES });
  const answer = await apiClient.get('/v2/mobile/trading/chat-language');
  if (answer.kind === 'success' && Array.isArray(answer.params)) {
    const chatLanguages = answer.params.filter((code) => typeof code === 'string');
    dispatch({ type: types.GET_CHAT_EXCHANGE_LANGUAGES_SUCCESS, chatLanguages });
  } else {
    dispatch({ type: types.GET_CHAT_EXCHANGE_LANGUAGES_FAIL });
  }
  return answer;
};

export const getNewCountOnlineFromSocket =
  (count: Numeric): AppThunk =>
  (dispatch) => {
    if (isNumeric(count)) dispatch({ type: types.GET_COUNT_ONLINE_SUCCESS, countOnline: Number(count) });
  };

export const getCountOnline = (): RequestThunk => async (dispatch, getState) => {
  const before = selectCountOnline(getState());
  dispatch({ type: types.GET_COUNT_ONLINE });
  const answer = await apiClient.get<Numeric>('/v2/mobile/trading/count-online');
  // The count that the feed sent meanwhile is the newer one: it includes this user.
  const isOvertaken = selectCountOnline(getState()) !== before;
  if (answer.kind === 'success' && !isOvertaken) dispatch(getNewCountOnlineFromSocket(answer.params));
  else if (answer.kind === 'failure') dispatch({ type: types.GET_COUNT_ONLINE_FAIL });
  return answer;
};

export const getNewMessageFromSocket =
  (sent: unknown): AppThunk =>
  (dispatch) => {
    const message = readChatMessage(sent);
    if (message) dispatch({ type: types.GET_NEW_MESSAGE_EXCHANGE_FROM_SOCKET, message });
  };

/** The message comes back through the room's channel. */
export const sendMessage =
  (room: string, message: string): RequestThunk =>
  async (dispatch) => {
    dispatch({ type: types.SEND_EXCHANGE_MESSAGE });
    const answer = await apiClient.post('/v2/mobile/trading/send-chat-message', { lang: room, message });
    if (answer.kind === 'success') {
      dispatch({ type: types.SEND_EXCHANGE_MESSAGE_SUCCESS });
    } else {
      showMissingAnswer(answer);
      showServiceError(answer);
      dispatch({ type: types.SEND_EXCHANGE_MESSAGE_FAIL, errors: errorsOf(answer) });
    }
    return answer;
  };

export const sendMessageToSpam =
  (messageId: number): RequestThunk =>
  async (dispatch, getState) => {
    dispatch({ type: types.SEND_EXCHANGE_MESSAGE_TO_SPAM });
    const answer = await apiClient.post('/v2/mobile/trading/spam-message', { lang: selectLang(getState()), messageId });
    if (answer.kind === 'success') {
      dispatch({ type: types.SEND_EXCHANGE_MESSAGE_TO_SPAM_SUCCESS });
      const message = serviceText(answer);
      if (message) Toast.show({ message, type: 'success' });
    } else {
      showServiceError(answer);
      dispatch({ type: types.SEND_EXCHANGE_MESSAGE_TO_SPAM_FAIL, errors: errorsOf(answer) });
    }
    return answer;
  };
