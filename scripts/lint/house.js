const { forgottenType } = require('./forgottenTypes');
const { direction } = require('./importDirections');
const { lazyScreen } = require('./lazyScreens');

module.exports = {
  meta: { name: 'house' },
  rules: { direction, 'forgotten-type': forgottenType, 'lazy-screen': lazyScreen },
};
