import { resolve } from 'node:path';
import { sampleAccounts } from './samples/accounts';
import { ONE_TIME_CODE } from './samples/accounts/sampleAccount';
import { serve } from './serve';

const port = Number(process.env.PORT || 8080);
const say = (text: string) => process.stdout.write(`${text}\n`);

async function start(): Promise<void> {
  const { address } = await serve(port, process.env.CLIENT_FOLDER && resolve(process.env.CLIENT_FOLDER));
  const width = Math.max(...sampleAccounts.map(({ name }) => name.length)) + '@example.com'.length;
  say(`\nTessaron runs at ${address}\n`);
  say(`Sign in with one of these and the code ${ONE_TIME_CODE}:`);
  for (const { name, phone, about } of sampleAccounts) {
    say(`  ${`${name}@example.com`.padEnd(width)}  ${about}${phone ? ` (also ${phone})` : ''}`);
  }
}

start().catch((error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  say(taken ? `Port ${port} is taken: choose another one, for example PORT=${port + 1} npm start` : String(error));
  process.exitCode = 1;
});
