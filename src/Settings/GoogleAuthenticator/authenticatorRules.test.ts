/*
 * Checks that a complete draft is trimmed with its leading zeros kept, and that a single unmet
 * condition is enough for nothing to be sent.
 */
import { activationCodes } from './authenticatorRules';

const complete = { codeGA: ' 012345 ', code: ' 0077 ', isKeySaved: true };

test('codes go out without their blanks and with their zeros', () => {
  expect(activationCodes(complete)).toEqual({ codeGA: '012345', code: '0077' });
});

test.each([{ codeGA: '12345 ' }, { codeGA: '1234567' }, { codeGA: '      ' }, { code: '  ' }, { isKeySaved: false }])(
  'nothing is sent with %j',
  (change) => expect(activationCodes({ ...complete, ...change })).toBeUndefined(),
);
