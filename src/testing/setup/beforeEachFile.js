// Jest calls and awaits the function that a set-up file exports in this way.
module.exports = require('./device').setUpDevice;
