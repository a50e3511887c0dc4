// Lint rule: imports go down the list, never up. Folders with a capital are rooms: one of them
// enters another only by its doors: `@/Room`, `@/Room/state` and its selectors. Types may come from anywhere.
import path from 'node:path';

const src = path.join(import.meta.dirname, '../src');
const floors = {
  platform: 0,
  i18n: 0,
  core: 1,
  store: 2,
  components: 3,
  room: 4,
  Gallery: 5,
  navigation: 6,
  rootReducer: 7,
  createStore: 8,
  appStore: 9,
  RootApp: 10,
};
const door = /^@\/\w+(\/state(\/selectors)?)?$/;

/** The folder of src/ that holds the file, or `..` outside it. */
const folderOf = (file) => path.relative(src, file).match(/^\.\.|[^\\/.]+/)[0];
const floorOf = (folder) => floors[folder] ?? (/^[A-Z]/.test(folder) ? floors.room : Infinity);

const check = (context, source) => {
  const name = source?.value;
  if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
  const target = name.startsWith('@/') ? path.join(src, name.slice(2)) : path.resolve(context.filename, '..', name);
  // Tests may put the whole store together; pictures and fonts belong to everybody.
  if (/\.test\./.test(context.filename) || name.startsWith('@/assets/')) return;
  const [from, to] = [folderOf(context.filename), folderOf(target)];
  if (from === to || floorOf(to) < floorOf(from)) return;
  if (floorOf(to) === floorOf(from) && (floorOf(to) !== floors.room || door.test(name))) return;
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
