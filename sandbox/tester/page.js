/*
 * Runs the tester's page: tables of mails, accounts and requests that are loaded again about every
 * second, and folded forms that plan mishaps or run acts. All data comes through `ask`, which
 * turns a failed answer into an error that the form then shows. The forms are built once, before
 * the refreshing starts, so typed values survive it.
 */
import { code, element, foldedForm, small, table } from './elements.js';
import { phoneForms } from './phone.js';

const refreshMilliseconds = 1000;
const shownRequests = 100;

const byId = (id) => document.getElementById(id);
/**
 * Cuts the time out of an ISO text: "2000-01-01T09:30:05.000Z" gives "09:30:05".
 */
const timeOfDay = (text) => text.slice(11, 19);

const ask = async (name, options) => {
  const response = await fetch(`/sandbox/${name}`, options);
  const body = await response.json();
  // Refusals may carry their text in `params`, other errors in `message`.
  if (!response.ok) throw new Error(body.params ?? body.message);
  return body;
};

const post = (name, body) =>
  ask(name, { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) });

// What has not changed is left alone, so that a code stays selected while it is being copied.
const show = (id, ...nodes) => {
  // The new nodes are first put into a spare element to compare the markup. `replaceChildren` then
  // moves those same nodes into the page.
  if (element('div', {}, ...nodes).innerHTML !== byId(id).innerHTML) byId(id).replaceChildren(...nodes);
};

/**
 * Fills the list that text fields of this name refer to, with duplicates dropped.
 */
const offerChoices = (name, values) =>
  show(`${name}-choices`, ...[...new Set(values)].map((value) => element('option', { value })));

const showMailbox = (mails) => {
  const link = (href) => element('a', { href, target: '_blank', rel: 'noopener' }, 'Follow the link');
  // The address becomes a link only if it starts with "http". Otherwise the cell shows just the
  // code.
  const rows = mails.map((mail) => [
    [code(mail.code), mail.link?.startsWith('http') ? link(mail.link) : ''],
    [`${mail.subject}, to ${mail.to}`, small(mail.text)],
    timeOfDay(mail.at),
  ]);
  show('mailbox', table(['Code or link', 'Mail', 'UTC'], rows, 'Codes and links that the service mails arrive here.'));
};

/**
 * The authenticator's code goes first. The numbered paper code is shown if there is none, and an
 * account with neither gets an empty cell.
 */
const secondFactor = ({ authenticatorCode, paperCode }) => {
  if (authenticatorCode) return code(authenticatorCode);
  return paperCode ? [`No. ${paperCode.number}: `, code(paperCode.code)] : '';
};

const showAccounts = (accounts) => {
  const rows = accounts.map((account) => [
    [code(account.email), small(account.about)],
    code(account.password),
    code(account.pin),
    code(account.codeWord),
    secondFactor(account),
    element('a', { href: `/sandbox/account?email=${encodeURIComponent(account.email)}`, target: '_blank' }, 'State'),
  ]);
  show('accounts', table(['E-mail', 'Password', 'PIN', 'Code word', 'Second factor', ''], rows));
  offerChoices(
    'email',
    accounts.map(({ email }) => email),
  );
};

const showRequests = (requests) => {
  // The filter comes before the cut, so up to 100 matching requests are shown even if they lie far
  // back. A request still without a status gets an ellipsis.
  const rows = requests
    .filter(({ path }) => path.includes(byId('path').value.trim()))
    .slice(0, shownRequests)
    .map(({ at, status, method, path, fields }) => [
      timeOfDay(at),
      element('span', { className: status >= 400 ? 'bad' : '' }, status ?? '…'),
      [`${method} ${path}`, small(JSON.stringify(fields))],
    ]);
  show('requests', table(['UTC', 'Status', 'Request, without its secrets'], rows, 'No requests yet.'));
  // Offers the paths of all requests, also of those that the filter hides, so that another can be
  // picked.
  offerChoices('path', requests.map(({ path }) => path).sort());
};

/**
 * Joins each seed account with its present state, which wins where both have the same name.
 */
const loadAccounts = async () => {
  const withState = async (seed) => ({ ...seed, ...(await ask(`account?email=${encodeURIComponent(seed.email)}`)) });
  return Promise.all((await ask('accounts')).map(withState));
};

const keepRefreshing = async () => {
  try {
    showMailbox(await ask('mailbox'));
    showAccounts(await loadAccounts());
    showRequests(await ask('requests'));
    byId('offline').hidden = true;
  } catch {
    // One failed request skips the rest of the round and shows the offline notice. The tables keep
    // their last content.
    byId('offline').hidden = false;
  }
  // The next round is planned after this one has ended, well or badly, so slow rounds do not
  // overlap.
  setTimeout(() => void keepRefreshing(), refreshMilliseconds);
};

const mishapForm = (outcome, about, example) => ({
  name: outcome,
  about,
  example: { path: '/v1/web/ziz/subscribe', ...example },
  // The outcome is added to the form's values: `delay` posts the path, `seconds: 5` and `outcome:
  // 'delay'`.
  submit: (values) => post('next', { ...values, outcome }),
});

const mishapForms = [
  mishapForm('refuse', 'Is not carried out, and gets this answer', {
    status: 400,
    body: { success: false, code: 400, params: 'Refused by the tester' },
  }),
  mishapForm('delay', 'Is carried out, and its answer comes late', { seconds: 5 }),
  mishapForm('lose', 'Is carried out, and its answer is lost', {}),
  mishapForm('close', 'Is carried out, and the connection closes without a byte: browsers then send it again', {}),
];

/**
 * The name comes last, so that a value called `act` could not replace it.
 */
const actForm = (act) => ({ ...act, submit: (values) => post('act', { ...values, act: act.name }) });

byId('reset').onclick = () => confirm('Forget everything that happened since the start?') && post('reset', {});
byId('next').append(...mishapForms.map(foldedForm));
byId('browser').append(...phoneForms.map(foldedForm));
byId('acts').append(...(await ask('acts')).map(actForm).map(foldedForm));
await keepRefreshing();
