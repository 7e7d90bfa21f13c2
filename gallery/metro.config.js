const { join } = require('node:path');
const config = require('../metro.config');

const clientEntry = join(__dirname, '../index.web.ts');

/** The client's own build, but with the gallery in place of its root component. */
config.resolver.resolveRequest = (context, name, platform) =>
  context.originModulePath === clientEntry && name === './index.ts'
    ? { type: 'sourceFile', filePath: join(__dirname, 'index.ts') }
    : context.resolveRequest(context, name, platform);

module.exports = config;
