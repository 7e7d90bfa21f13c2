// The client reloads on each change of its sources, the service starts anew on each change of its own.
import { choosePort, ensureNode, ensurePackages, run, say } from './steps.mjs';

ensureNode();
const port = await choosePort(8080);
await ensurePackages();
say(`The service runs at http://localhost:${port}, the client at http://localhost:8081\n`);
await Promise.race([
  run('npx', ['--no-install', 'tsx', 'watch', '--clear-screen=false', 'service/main.ts'], {
    // Counsellors keep the hours of their country
    env: { PORT: port, TZ: 'Asia/Ho_Chi_Minh' },
    show: true,
  }),
  run('npx', ['--no-install', 'expo', 'start', '--web', '--port', '8081'], {
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_BASE_URL: `http://localhost:${port}` },
    show: true,
  }),
]);
