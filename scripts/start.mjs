import { choosePort, clientFolder, ensureClient, ensureNode, ensurePackages, run } from './steps.mjs';

ensureNode();
const port = choosePort(8080);
await ensurePackages();
await ensureClient();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  env: { PORT: port, CLIENT_FOLDER: clientFolder },
  show: true,
});
process.exitCode = code;
