const { forgottenType } = require('./forgottenTypes');
const { direction } = require('./importDirections');

module.exports = { meta: { name: 'house' }, rules: { direction, 'forgotten-type': forgottenType } };
