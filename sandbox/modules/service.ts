import { hour, timeText } from '../frame/clock';
import { act, type SandboxModule, sandboxState } from '../frame/module';
import { refusal, success, successData } from '../frame/replies';

const stateOf = sandboxState(() => ({ publishedVersion: '1.0.0' }));

/** The service as a whole: its time, its maintenance and the newest version of the application. */
export const service = {
  endpoints: {
    'GET /v1/web-public/helper/get-time': ({ sandbox }) => successData(String(Math.floor(sandbox.clock.now() / 1000))),
    // During maintenance no request gets this far.
    'GET /v2/mobile/user/technical-work-disabled': () => success(),
    'GET /v2/mobile/base/mobile-version': ({ sandbox }) => success({ version: stateOf(sandbox).publishedVersion }),
    // A crash report is read in the request log.
    'POST /v2/mobile/base/log': () => success(),
  },

  acts: {
    maintenance: act({
      about: 'Switches maintenance on or off',
      example: { on: true },
      run(sandbox, { on }) {
        sandbox.isUnderMaintenance = on;
        // `activate` speaks of the service, not of the maintenance.
        sandbox.feed.publish('TechnicalWork', { activate: on ? '0' : '1', id: '2' });
      },
    }),
    maintenanceBanner: act({
      about: 'Announces maintenance that begins in so many seconds',
      example: { seconds: hour },
      run({ clock, feed }, { seconds }) {
        const [date, time] = timeText(clock.in(seconds)).split(' ');
        feed.publish('TechnicalWorksBanner', { date, time });
      },
    }),
    version: act({
      about: 'Publishes a version of the application',
      example: { version: '1.0.1' },
      run(sandbox, { version }) {
        stateOf(sandbox).publishedVersion = version;
      },
    }),
    clock: act({
      about: "Moves the service's clock forward",
      example: { seconds: hour },
      run({ clock }, { seconds }) {
        if (seconds < 0) throw refusal('The clock only moves forward');
        clock.advance(seconds);
      },
    }),
  },
} satisfies SandboxModule;
