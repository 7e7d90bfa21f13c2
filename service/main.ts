import { sampleAccounts } from './samples/accounts';
import { ONE_TIME_CODE } from './samples/accounts/sampleAccount';
import { NEW_KIT } from './samples/kits';
import { serve } from './serve';

const port = Number(process.env.PORT || 8080);
const say = (text: string) => process.stdout.write(`${text}\n`);

const worthTrying = (address: string) => [
  ['sign up', `with any phone number or e-mail address, and the code ${ONE_TIME_CODE}`],
  ['register a kit', `its ID is ${NEW_KIT}`],
  ['buy and pay', 'as buyer@example.com; what is paid arrives'],
  ['book a talk', 'about a report, as rich@example.com'],
  ['read about cancer', 'as lab@example.com: Breast cancer, Digestive cancers'],
  ['work as an advocate', 'as adv@example.com'],
  ['let time pass', `${address}/__links moves samples on and lets transfers arrive`],
];

async function start(): Promise<void> {
  const { CLIENT_FOLDER } = process.env;
  const { address } = await serve(port, CLIENT_FOLDER);
  say(`\n${CLIENT_FOLDER ? 'Tessaron' : 'The service'} runs at ${address}\n\nWorth trying:`);
  for (const [deed = '', how] of worthTrying(address)) say(`  ${deed.padEnd(20)} ${how}`);
  const width = Math.max(...sampleAccounts.map(({ name }) => name.length)) + '@example.com'.length;
  say(`\nAll sample accounts, with the same code:`);
  for (const { name, phone, about } of sampleAccounts) {
    say(`  ${`${name}@example.com`.padEnd(width)}  ${about}${phone ? ` (also ${phone})` : ''}`);
  }
}

start();
