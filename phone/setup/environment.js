const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { startOperator } = require('../../operator');

/** What stands outside the phone: the operator, which keeps all of Node, and the power switch. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  timers = new Set();

  async setup() {
    await super.setup();
    this.operator = await startOperator({ seed: 1, running: false });
    this.global.process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = this.operator.origin;
    this.global.outside = { operator: this.operator };

    // An app never ends by itself: its caches and sockets would keep Jest alive.
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...args) => {
        const timer = start(...args);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  /** Jest tells only the environment that a step has failed. */
  handleTestEvent({ name, test }) {
    if (name === 'test_done' && test.errors.length > 0)
      this.global.outside.failedStep ??= test.name;
  }

  async teardown() {
    this.global.outside.isOff = true;
    this.timers.forEach(clearTimeout);
    await this.operator.close();
    await super.teardown();
  }
};
