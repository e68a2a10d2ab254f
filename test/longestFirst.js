const Sequencer = require('@jest/test-sequencer').default;

const isLong = ({ path }) => path.endsWith('/screens.test.tsx');

/** What draws every screen takes longest, which Jest itself knows only from the second run on. */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const sorted = [...super.sort(tests)];
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
