/**
 * Gathers the house rules into one linter plugin; each key under `rules` is the name by which a
 * lint configuration switches that rule on.
 */
const { forgottenType } = require('./forgottenTypes');
const { direction } = require('./importDirections');
const { lazyScreen } = require('./lazyScreens');
const { liveRegion } = require('./liveRegions');
const { ownClock } = require('./ownClock');
const { textSize } = require('./textSizes');

module.exports = {
  meta: { name: 'house' },
  rules: {
    direction,
    'forgotten-type': forgottenType,
    'lazy-screen': lazyScreen,
    'live-region': liveRegion,
    'own-clock': ownClock,
    'text-size': textSize,
  },
};
