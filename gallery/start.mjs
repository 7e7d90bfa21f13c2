// Shows every component in its states, in a browser.
import { ensureNode, ensurePackages, run, say } from '../scripts/steps.mjs';

ensureNode();
await ensurePackages();
const port = process.env.PORT || '8082';
say(`The gallery opens at http://localhost:${port}\n`);
await run('npx', ['--no-install', 'expo', 'start', '--web', '--port', port], {
  env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_OVERRIDE_METRO_CONFIG: 'gallery/metro.config.js' },
  show: true,
});
