/*
 * Stores an account's code word as an envelope and checks a word that the user enters later. Two
 * keys are in play: the stored envelope opens with the word itself, while the word sent for a
 * check is sealed with `codeWordKey`. The act `codeWordCheck` makes a check due, the application
 * asks about that through `is-check-code-word-enabled`, and a right word clears it.
 */
import { isEnvelope, openEnvelope, sealEnvelope } from '../checks/envelope';
import type { Account } from '../frame/accounts';
import { accountState, act, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';
import { seedAccounts } from '../frame/seedAccounts';

// The setting that the application is built with.
const codeWordKey = process.env.EXPO_PUBLIC_CODE_WORD_KEY || 'sandbox-code-word-key';

/** The envelope is sealed with the word itself, so the service knows the word only while a check brings it along. */
const stateOf = accountState((): { envelope?: string; isCheckDue: boolean } => ({ isCheckDue: false }));

/**
 * Tells from the envelope's presence alone; the word itself is not needed.
 */
export const hasCodeWord = (account: Account): boolean => !!stateOf(account).envelope;

export const codeWord = {
  // Seals the word with itself, the form that the periodic check expects. An account seeded
  // without a word is left without an envelope and can still set one.
  seed({ accounts }) {
    for (const { email, codeWord: word } of Object.values(seedAccounts))
      if (word) stateOf(accounts.require(email)).envelope = sealEnvelope(word, word);
  },

  endpoints: {
    'POST /v2/mobile/user/set-code-word': ({ fields, user, say }) => {
      const state = stateOf(user());
      const envelope = fields.text('codeWord');
      // Comes first, so a word once set cannot be replaced through this endpoint.
      if (state.envelope) throw refusal(say('A code word is already set', 'Кодовое слово уже задано'));
      if (!isEnvelope(envelope)) throw refusal(say('The code word is not sealed', 'Кодовое слово не зашифровано'));
      // Compares the sealed texts, not the words in them, so both fields have to carry the
      // identical envelope.
      if (envelope !== fields.text('codeWordConfirmation'))
        throw refusal(say('The two code words differ', 'Кодовые слова не совпадают'));
      state.envelope = envelope;
      return success(say('The code word has been saved', 'Кодовое слово сохранено'));
    },

    'GET /v2/mobile/profilesecurity/is-check-code-word-enabled': ({ user }) =>
      success({ codeWordCheckEnabled: stateOf(user()).isCheckDue }),

    'POST /v2/mobile/profilesecurity/periodic-code-word-check': ({ fields, user, say }) => {
      const state = stateOf(user());
      const word = openEnvelope(fields.text('codeWord'), codeWordKey);
      // The word is right when it opens the stored envelope and finds itself inside. For "river",
      // the envelope sealed with "river" opens to "river"; another word does not give itself back.
      if (!word || openEnvelope(state.envelope ?? '', word) !== word)
        throw refusal({ codeWord: [say('The code word is wrong', 'Неверное кодовое слово')] });
      // Reached after a right word only, so a failed try leaves the check due.
      state.isCheckDue = false;
      return success(say('The code word is right', 'Кодовое слово верно'));
    },
  },

  acts: {
    codeWordCheck: act({
      about: 'The periodic check of the code word falls due',
      example: { email: seedAccounts.anna.email },
      run({ accounts }, { email }) {
        stateOf(accounts.require(email)).isCheckDue = true;
      },
    }),
  },

  account: (account) => ({ hasCodeWord: hasCodeWord(account) }),
} satisfies SandboxModule;
