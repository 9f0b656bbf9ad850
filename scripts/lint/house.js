const { forgottenType } = require('./forgottenTypes');
const { direction } = require('./importDirections');
const { lazyScreen } = require('./lazyScreens');
const { textSize } = require('./textSizes');

module.exports = {
  meta: { name: 'house' },
  rules: {
    direction,
    'forgotten-type': forgottenType,
    'lazy-screen': lazyScreen,
    'text-size': textSize,
  },
};
