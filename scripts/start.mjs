import { choosePort, clientFolder, ensureClient, ensureNode, ensurePackages, run } from './steps.mjs';

ensureNode();
const port = await choosePort(8080);
await ensurePackages();
await ensureClient();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  // Counsellors keep the hours of their country
  env: { PORT: port, CLIENT_FOLDER: clientFolder, TZ: 'Asia/Ho_Chi_Minh' },
  show: true,
});
process.exitCode = code;
