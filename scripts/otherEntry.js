const { join } = require('node:path');
const config = require('../metro.config');

const clientEntry = join(__dirname, '../index.web.ts');
const { resolveRequest } = config.resolver;

/** The client's own build, but with another page in place of its root component. */
module.exports = (entry) => {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.originModulePath === clientEntry && name === './index.ts'
      ? { type: 'sourceFile', filePath: entry }
      : resolveRequest(context, name, platform);
  return config;
};
