const { join } = require('node:path');

module.exports = require('../otherEntry')(join(__dirname, 'page.ts'));
