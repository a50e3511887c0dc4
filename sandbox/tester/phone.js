// What a browser lacks is played from here, to the application in another tab of the same origin.

const pushes = new BroadcastChannel('vorda-push');

const pushForm = (name, about, title, data) => ({
  name,
  about,
  example: { kind: 'tap', title, body: 'From the sandbox', data },
  choices: { kind: ['tap', 'foreground'] },
  submit: (push) => pushes.postMessage(push),
});

const biometricsForm = {
  name: 'biometrics',
  about: 'The sensor and how its prompts end; load the application again after changing the sensor',
  example: {
    sensor: localStorage.getItem('sandbox.biometrics') ?? 'none',
    outcome: localStorage.getItem('sandbox.biometricOutcome') ?? 'success',
  },
  choices: {
    sensor: ['none', 'FaceID', 'TouchID'],
    outcome: ['success', 'failed', 'cancelled', 'locked', 'unknown', 'other'],
  },
  submit({ sensor, outcome }) {
    localStorage.setItem('sandbox.biometrics', sensor);
    localStorage.setItem('sandbox.biometricOutcome', outcome);
  },
};

export const phoneForms = [
  pushForm('push: coins', 'Opens the wallet of a coin', 'Coins arrived', { type: 'TRANSACTION_INPUT', CCY: 'btc' }),
  pushForm('push: deal', 'Opens a deal', 'A deal has changed', { type: 'P2P_ORDER_CHANGE_STATUS', orderId: '1' }),
  pushForm('push: news', 'Opens the news window', 'News', {
    type: 'NEWS_BROADCAST',
    title: 'News',
    fullText: 'Read more at https://example.com/news',
  }),
  biometricsForm,
];
