// Shows every component in its states, in a browser.
import { choosePort, ensureNode, ensurePackages, run, say } from '../scripts/steps.mjs';

ensureNode();
const port = await choosePort(8082);
await ensurePackages();
say(`The gallery opens at http://localhost:${port}\n`);
await run('npx', ['--no-install', 'expo', 'start', '--web', '--port', port], {
  env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_OVERRIDE_METRO_CONFIG: 'gallery/metro.config.js' },
  show: true,
});
