// Plain script, since Expo finds no TypeScript that a config plugin imports.

/**
 * Puts `after` in the place of `before` in a generated file. It stops when that stands nowhere, for then a library has
 * changed its template. A project that is made again over an old one already has the change.
 */
exports.change = (/** @type {{ path: string, contents: string }} */ file, before, after) => {
  if (file.contents.includes(after)) return;
  if (file.contents.split(before).length !== 2)
    throw new Error(`${file.path} no longer has this once, so its change needs to be written anew:\n${before}`);
  file.contents = file.contents.replace(before, () => after);
};
