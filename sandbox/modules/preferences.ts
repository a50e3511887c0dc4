/*
 * Stores a user's language and push settings, and shows them in the account's state. The language
 * sits on the account itself, the push settings in a state of their own that starts as enabled and
 * without tokens.
 */
import { accountState, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';

export const pushSettingsOf = accountState(() => ({ isEnabled: true, tokenByDevice: new Map<string, string>() }));

/** What the service remembers of a user's settings: language and push messages. */
export const preferences = {
  endpoints: {
    'POST /v2/mobile/user/set-language': ({ fields, user }) => {
      const account = user();
      const language = fields.text('language');
      // 'en' and 'zh-hans' pass; 'EN', 'en-US' and an empty text do not.
      if (!/^[a-z]{2}(-[a-z]+)?$/.test(language))
        throw refusal({ language: ['A language code in lower case is needed'] });
      account.language = language;
      return success();
    },

    'POST /v2/mobile/user/set-push': ({ fields, user }) => {
      // There is one token per device, and a new one replaces the old.
      pushSettingsOf(user()).tokenByDevice.set(fields.text('deviceId'), fields.text('pushToken'));
      return success();
    },

    'POST /v2/mobile/user/enable-push': ({ fields, user }) => {
      pushSettingsOf(user()).isEnabled = fields.flag('enable');
      return success();
    },
  },

  account: (account) => ({ language: account.language, enablePush: pushSettingsOf(account).isEnabled }),
} satisfies SandboxModule;
