// Jest gives a worker half a second to end. Left to itself, Node first takes its large heap apart, which lasts longer
// on a busy machine. "beforeExit" comes only once no timer or socket is left, so a real leak is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require('jest-circus/runner');
