// Lint rule: a folder of src/ imports only from those that stand before it in `order`. Types may come from anywhere.
import path from 'node:path';

const src = path.join(import.meta.dirname, '../src');
const OTHERS = 'the rooms that no other enters';
/** A room enters those before it only by their doors: `@/Room`, `@/Room/state` and its selectors. */
const rooms = ['PinCode', 'CodeWord', 'AppBlocked', 'Profile', 'Wallet', 'GuardDialogs', 'Settings', OTHERS];
const door = /^@\/\w+(\/state(\/selectors)?)?$/;
const below = ['platform', 'i18n', 'core', 'store', 'components'];
const above = ['Gallery', 'navigation', 'reducers', 'rootReducer', 'createStore', 'appStore', 'RootApp'];
const order = [...below, ...rooms, ...above];

/** The folder of src/ that holds the file, or `..` outside it. */
const folderOf = (file) => path.relative(src, file).match(/^\.\.|[^\\/.]+/)[0];
const placeOf = (folder) => {
  if (order.includes(folder)) return order.indexOf(folder);
  return /^[A-Z]/.test(folder) ? order.indexOf(OTHERS) : Infinity;
};
const isRoom = (folder) => rooms.includes(order[placeOf(folder)]);

const check = (context, source) => {
  const name = source?.value;
  if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
  const target = name.startsWith('@/') ? path.join(src, name.slice(2)) : path.resolve(context.filename, '..', name);
  // Tests may put the whole store together; pictures and fonts belong to everybody.
  if (/\.test\./.test(context.filename) || name.startsWith('@/assets/')) return;
  const [from, to] = [folderOf(context.filename), folderOf(target)];
  const isBefore = placeOf(to) < placeOf(from);
  if (from === to || (isBefore && (!isRoom(from) || !isRoom(to) || door.test(name)))) return;
  context.report({ node: source, message: `${from} must not import from ${to}.` });
};

const layers = {
  create: (context) => ({
    ImportDeclaration: (node) => node.importKind === 'type' || check(context, node.source),
    ImportExpression: (node) => check(context, node.source),
    ExportNamedDeclaration: (node) => node.exportKind === 'type' || check(context, node.source),
    ExportAllDeclaration: (node) => check(context, node.source),
    'CallExpression[callee.name="require"]': (node) => check(context, node.arguments[0]),
  }),
};

export default { meta: { name: 'house' }, rules: { layers } };
