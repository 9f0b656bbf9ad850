/** Jest passes a run whose `-t` fits no test, as with a link that `links.ts` does not have. */
module.exports = class RequiredStep {
  onRunComplete(_, { numPassedTests, numFailedTests }) {
    this.isIdle = numPassedTests + numFailedTests === 0;
    if (this.isIdle) console.error('No step has run: "-t" fits the name of none.');
  }

  getLastError() {
    return this.isIdle ? new Error('No step has run') : undefined;
  }
};
