import { restart } from '@/core/navigationService';
import { createStore } from '@/createStore';
import { failure, serve, success } from '@/store/fakeService';

import { createWord } from './createWord';

jest.mock('@/core/api/http', () => ({ http: jest.fn() }));
jest.mock('@/core/navigationService');

const taken = failure({ params: 'A code word is already set' });
const faulty = failure({ params: { codeWord: ['Too simple'] } });

beforeEach(jest.clearAllMocks);

test.each([
  ['once', [taken, success()], 0],
  ['twice in the same words', [taken, taken], 1],
  ['twice for what is wrong with it', [faulty, faulty], 0],
])(
  'after a word was refused %s, the PIN is asked for if another device may have created one',
  async (_, replies, signIns) => {
    serve({ 'set-code-word': replies });
    const store = createStore();
    await store.dispatch(createWord('river', () => {}));
    await store.dispatch(createWord('river', () => {}));
    expect(restart).toHaveBeenCalledTimes(signIns);
  },
);
