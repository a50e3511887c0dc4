// Jest allows a worker half a second from its last test until the system has freed its memory. On a busy machine the
// freeing alone takes longer, and is reported as a leak. So the worker itself tells what still runs after that time,
// and the system gets longer.
const LEAK_MS = 500;
const GRACE_MS = 10_000;

if (process.send && process.env.JEST_WORKER_ID) {
  const report = () => console.error(`A test has left something running: ${process.getActiveResourcesInfo().join()}`);
  // A worker that is told to end stops listening to its parent.
  process.on('removeListener', (event) => event === 'message' && setTimeout(report, LEAK_MS).unref());
  process.once('beforeExit', () => process.exit());
} else {
  // Jest 29 has no setting for the limit, whose timer `end` starts.
  const { Worker } = require('jest-worker');
  const end = Reflect.get(Worker.prototype, 'end');
  Worker.prototype.end = function () {
    const start = globalThis.setTimeout;
    globalThis.setTimeout = (forceExit) => start(forceExit, GRACE_MS);
    try {
      return end.call(this);
    } finally {
      globalThis.setTimeout = start;
    }
  };
}

module.exports = (...args) => require('jest-circus/runner')(...args);
