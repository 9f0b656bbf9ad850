// Lets the app's modules load in plain Node: the phone's facilities give way to their twins.
const { existsSync } = require('node:fs');
const Module = require('node:module');

const resolveFilename = Module._resolveFilename;
Module._resolveFilename = function resolveTwin(request, ...rest) {
  const facility = /^@\/platform\/(\w+)$/.exec(request)?.[1];
  const twin = facility && `${__dirname}/../src/platform/${facility}.web.ts`;
  return resolveFilename.call(this, twin && existsSync(twin) ? twin : request, ...rest);
};
