/*
 * Keeps each user's saved payment details and reads the ones a seller gives for a deal. The
 * requests change the account's list in place and answer with the whole list, so a client needs no
 * second request. Saved and typed details pass through the same length checks, which differ only
 * in the fields read and in the keys that errors come under.
 */
import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { accountState, type SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';

/** Where a buyer pays. One of the two may be empty. */
export type BankDetails = { description: string; number: string };
type Requisite = BankDetails & { id: number; name: string };

const shortest = 3;
/**
 * The keys also name the parts that `readTexts` accepts, so a new part needs its limit here.
 */
const longest = { name: 60, description: 90, number: 19 };

export const requisitesOf = accountState((): Requisite[] => []);

/** Reads the texts from the form's fields, and refuses each under the key that this request has for its errors. */
const readTexts = ({ fields, say }: Call, places: [keyof typeof longest, field: string, errorKey: string][]) => {
  // Parts that a request does not have stay empty.
  const texts = { name: '', description: '', number: '' };
  const errors: Record<string, string[]> = {};
  // All texts are read before the first is judged, because whether the description may be empty
  // depends on the number, and the other way round.
  for (const [part, field] of places) texts[part] = fields.text(field).trim();
  for (const [part, , errorKey] of places) {
    const { length } = texts[part];
    // A name is needed wherever it is asked for. Of the other two one is enough, and when both are
    // empty both are refused.
    const isNeeded = part === 'name' || !(texts.description || texts.number);
    // An empty text is wrong only if needed; any other has to fit the range. A two-character
    // description is refused even beside a good number.
    if (length === 0 ? isNeeded : length < shortest || length > longest[part]) {
      const range = `${shortest}–${longest[part]}`;
      errors[errorKey] = [say(`Enter ${range} characters`, `Введите ${range} символов`)];
    }
  }
  if (Object.keys(errors).length > 0) throw refusal(errors);
  return texts;
};

const readRequisite = (call: Call) =>
  readTexts(call, [
    ['name', 'name', 'name'],
    ['description', 'description', 'description'],
    ['number', 'number', 'number'],
  ]);

const requireOwn = ({ fields, user, say }: Call, field: string): Requisite => {
  // Searches the caller's own list only, so the id of another user's requisite counts as not
  // found.
  const requisite = requisitesOf(user()).find(({ id }) => id === fields.integer(field));
  if (!requisite) throw refusal(say('The requisite was not found', 'Реквизит не найден'));
  return requisite;
};

/** What a seller gives for a deal: a saved requisite of their own, or typed texts. */
export const readBankDetails = (call: Call): BankDetails => {
  // A filled `bankAccountId` decides: the typed texts are then not looked at.
  const { description, number } = call.fields.text('bankAccountId')
    ? requireOwn(call, 'bankAccountId')
    : readTexts(call, [
        ['description', 'bankAccountDescription', 'bankAccountDescription'],
        ['number', 'bankAccountNumber', 'bank_account_number'],
      ]);
  // A new object without id and name. Editing the saved requisite later does not change what was
  // returned here.
  return { description, number };
};

const wholeList = (account: Account) => success({ list: requisitesOf(account) });

export const requisites = {
  seed({ accounts }) {
    // The third entry is long in name and description and has no number; the second has no
    // description. Ids go on with boris, so no two seeded requisites share one.
    requisitesOf(accounts.seeded('anna')).push(
      { id: 1, name: 'Main card', description: 'Northern Bank, Anna K.', number: '4000123456789010' },
      { id: 2, name: 'Savings', description: '', number: '0040817810099910004' },
      {
        id: 3,
        name: 'Harbour Savings and Trade Development Bank (family account)',
        description: 'By phone number +1 555 0100, to Anna K. Please leave the purpose of the payment empty',
        number: '',
      },
    );
    requisitesOf(accounts.seeded('boris')).push({
      id: 4,
      name: 'Salary card',
      description: 'Northern Bank, Boris M.',
      number: '5100987654321098',
    });
  },

  endpoints: {
    'GET /v2/mobile/requisites/list': ({ user }) => wholeList(user()),

    'POST /v2/mobile/requisites/add': (call) => {
      // The texts are checked before an id is taken, so a refused form uses up none.
      requisitesOf(call.user()).push({ ...readRequisite(call), id: call.sandbox.nextId() });
      return wholeList(call.user());
    },

    'POST /v2/mobile/requisites/edit': (call) => {
      // Both calls finish before anything is written, so a refusal leaves the requisite as it was.
      // The texts carry no id, which therefore stays.
      Object.assign(requireOwn(call, 'id'), readRequisite(call));
      return wholeList(call.user());
    },

    'POST /v2/mobile/requisites/delete': (call) => {
      const list = requisitesOf(call.user());
      // `requireOwn` throws for an unknown id, so `indexOf` does find the entry. With -1, `splice`
      // would remove the last one.
      list.splice(list.indexOf(requireOwn(call, 'id')), 1);
      return wholeList(call.user());
    },
  },

  account: (account) => ({ requisites: requisitesOf(account) }),
} satisfies SandboxModule;
