// Runs outside Jest's module system, so the sandbox and the wire keep Node's own globals.
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { SandboxClient } = require('tsx/cjs/api').require('../../sandbox/client.ts', __filename);

module.exports = class extends ReactNativeEnvironment {
  sandbox = new SandboxClient();

  async setup() {
    await super.setup();
    await this.sandbox.start();
    Object.assign(this.global.process.env, { EXPO_PUBLIC_SANDBOX: '1', EXPO_PUBLIC_DOMAIN: this.sandbox.url });
    this.global.outside = { sandbox: this.sandbox, fetch, File, FormData, AbortController, WebSocket: require('ws') };
  }

  async teardown() {
    await this.sandbox.stop();
    await super.teardown();
  }
};
