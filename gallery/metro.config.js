/**
 * Configures Metro to bundle from the gallery's own `index.ts`.
 */
const { join } = require('node:path');

module.exports = require('../scripts/otherEntry')(join(__dirname, 'index.ts'));
