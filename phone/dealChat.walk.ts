import { resolve } from 'node:path';

import type * as Native from 'react-native';

import { accounts, button, emit, inApp, launch, pressBack, sandbox, screen, signIn, tap, until } from './support/phone';

declare const outside: { fetch: typeof fetch };

const photo = { uri: `file://${resolve('assets/app/splash.png')}`, fileName: null, mimeType: 'image/png' };

test('a photo is sent in a chat and shown, and the input rises above the keyboard', async () => {
  await sandbox.act('counterpart', { orderId: 1, text: 'Show me the receipt', by: accounts.boris.email });
  launch({ photo });
  await signIn(accounts.anna);
  await tap(button('Messages, 1'));
  await tap(screen.findByText('Buy LTC'));
  await screen.findByText('Show me the receipt');

  const { View } = inApp<typeof Native>('react-native');
  jest.spyOn(View.prototype as Native.View, 'measure').mockImplementation((done) => done(0, 0, 390, 744, 0, 100));
  emit('keyboardDidShow', { endCoordinates: { screenY: 544, height: 300 } });
  const frame = screen.getByTestId('above-keyboard');
  const input = screen.getByLabelText('Message');
  expect(frame.findAll((element) => element === input)).toHaveLength(1);
  await until(() => expect(frame.props.style).toContainEqual({ paddingBottom: 300 }));
  emit('keyboardDidHide');
  await until(() => expect(frame.props.style).toContainEqual({ paddingBottom: 0 }));

  await tap(button('Attach a picture'));
  await tap(button('Take a photo'));
  await tap(button('Screenshot'));
  const [{ uri, headers }] = (await screen.findByTestId('chat-picture')).props.source;
  const served = await outside.fetch(uri, { headers });
  expect([served.status, served.headers.get('content-type')]).toEqual([200, 'image/png']);

  if (process.env.EXPO_OS === 'android') pressBack();
  else await tap(button('Close'));
  await until(() => expect(screen.queryByTestId('chat-picture')).toBeNull());
  await screen.findByText('Chat (Order 1)');
});
