/*
 * Registers a user in two steps. The first checks e-mail and password, keeps them as an
 * application under the lower-cased e-mail and mails a code; the second redeems that code, turns
 * the application into an account and signs it in. Applications live in sandbox state, so an
 * unconfirmed one is not among the accounts. Asking for a new code runs the first step again and
 * therefore needs the password too.
 */
import { codeMails } from '../checks/secondFactor';
import type { Call } from '../frame/call';
import { type SandboxModule, sandboxState } from '../frame/module';
import { refusal, success } from '../frame/replies';
import { admit } from './signIn';

const allowedAttempts = 5;
const refusalCodes = { notStarted: 2, alreadyRegistered: 3, wrongCode: 4, tooManyAttempts: 8 };

const emailForm = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/**
 * A password must match each pattern. The first allows 8 to 256 printable ASCII characters without
 * space or backtick; the others demand a digit, a small letter, a capital and a character that is
 * none of these.
 */
const passwordRules = [/^[!-_a-~]{8,256}$/, /\d/, /[a-z]/, /[A-Z]/, /[^\da-z]/i];

const applicationsOf = sandboxState(() => new Map<string, { password: string; wrongCodes: number }>());

const emailOf = ({ fields }: Call) => fields.text('email').toLowerCase();
const takenText = ({ say }: Call) => say('This e-mail is already registered', 'Эта почта уже зарегистрирована');

const apply = (call: Call) => {
  const { sandbox, fields, say } = call;
  const email = emailOf(call);
  const password = fields.text('password');
  const errors: { email?: string[]; password?: string[] } = {};
  if (!emailForm.test(email)) errors.email = [say('This is no e-mail address', 'Это не адрес почты')];
  if (sandbox.accounts.byEmail(email)) errors.email = [takenText(call)];
  if (!passwordRules.every((rule) => rule.test(password)))
    errors.password = [say('The password is too weak', 'Пароль слишком простой')];
  if (errors.email || errors.password) throw refusal(errors);

  // A repeated request replaces the application: the latest password counts, and wrongCodes starts
  // again at 0.
  applicationsOf(sandbox).set(email, { password, wrongCodes: 0 });
  sandbox.mailbox.sendCode(email, codeMails.signUp);
  return success();
};

export const signUp = {
  endpoints: {
    'POST /v2/mobile/user/register': apply,
    'POST /v2/mobile/user/regenerate-code': apply,

    'POST /v2/mobile/user/confirm-register': (call) => {
      const { sandbox, fields, say } = call;
      const email = emailOf(call);
      const application = applicationsOf(sandbox).get(email);
      if (sandbox.accounts.byEmail(email)) throw refusal(takenText(call), { code: refusalCodes.alreadyRegistered });
      if (!application)
        throw refusal(say('Register first', 'Сначала зарегистрируйтесь'), { code: refusalCodes.notStarted });
      // Tested before the code is redeemed, so after five wrong codes even the right one is
      // refused until a new application resets the count.
      if (application.wrongCodes >= allowedAttempts) {
        const text = say('Too many attempts. Ask for a new code', 'Слишком много попыток. Запросите новый код');
        throw refusal(text, { code: refusalCodes.tooManyAttempts });
      }
      if (!sandbox.mailbox.redeemCode(email, codeMails.signUp, fields.text('code'))) {
        application.wrongCodes++;
        const text = say('The code is wrong or out of date', 'Код неверен или устарел');
        throw refusal(text, { code: refusalCodes.wrongCode });
      }

      applicationsOf(sandbox).delete(email);
      const account = sandbox.accounts.add({ email, name: email.replace(/@.*/, ''), password: application.password });
      account.knownDevices.add(fields.text('deviceId'));
      return success(admit(call, account));
    },
  },
} satisfies SandboxModule;
