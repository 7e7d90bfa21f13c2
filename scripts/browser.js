const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onMacs = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

/** The path of a Chromium or Chrome on this machine; nothing if there is none but what the test runner has fetched. */
function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = [...names.flatMap((name) => folders.map((folder) => join(folder, name))), ...onMacs];
  return process.env.CHROMIUM || places.find((file) => existsSync(file));
}

module.exports = { findBrowser };
