import { clientFolder, ensureClient, ensureNode, ensurePackages, run } from './steps.mjs';

ensureNode();
await ensurePackages();
await ensureClient();
const { code } = await run(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
  env: { CLIENT_FOLDER: clientFolder },
  show: true,
});
process.exitCode = code;
