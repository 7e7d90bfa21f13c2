import { Hono } from 'hono';
import { control } from './control';
import { account } from './domains/account';
import { addresses } from './domains/addresses';
import { advocate } from './domains/advocate';
import { advocateOrders } from './domains/advocateOrders';
import { booking } from './domains/booking';
import { cart } from './domains/cart';
import { content } from './domains/content';
import { gatewayPages } from './domains/gatewayPages';
import { geneticProfiles } from './domains/geneticProfiles';
import { leads } from './domains/leads';
import { liteReports } from './domains/liteReports';
import { moneyAccounts } from './domains/moneyAccounts';
import { organisation } from './domains/organisation';
import { payments } from './domains/payments';
import { pdfRequests } from './domains/pdfRequests';
import { pictures } from './domains/pictures';
import { preparedOrders } from './domains/preparedOrders';
import { profiles } from './domains/profiles';
import { projects } from './domains/projects';
import { questions } from './domains/questions';
import { referral } from './domains/referral';
import { reports } from './domains/reports';
import { samplePickUps } from './domains/samplePickUps';
import { session } from './domains/session';
import { shop } from './domains/shop';
import { signIn } from './domains/signIn';
import { site } from './domains/site';
import { testedPersonInfos } from './domains/testedPersonInfos';
import { vouchers } from './domains/vouchers';
import { wallet } from './domains/wallet';
import { walletPages } from './domains/walletPages';
import { webContent } from './domains/webContent';
import { bodyOf, type Call, type Env, notFound, Refusal, say, tell } from './http';
import { type LoggedRequest, type Rule, World } from './world';

/** Without a token. */
const open = [signIn, pictures, site, webContent, walletPages, gatewayPages];
const signedIn = [
  session,
  account,
  addresses,
  profiles,
  geneticProfiles,
  samplePickUps,
  testedPersonInfos,
  reports,
  liteReports,
  pdfRequests,
  shop,
  preparedOrders,
  vouchers,
  referral,
  cart,
  payments,
  booking,
  content,
  questions,
  wallet,
  moneyAccounts,
  projects,
  advocate,
  organisation,
  leads,
  advocateOrders,
];

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

function log(c: Call, world: World, body: unknown): LoggedRequest {
  const entry: LoggedRequest = {
    number: world.requests.length + 1,
    time: new Date().toISOString(),
    method: c.req.method,
    path: c.req.path,
    query: c.req.query(),
    headers: c.req.header(),
    body,
  };
  world.requests.push(entry);
  return entry;
}

function takeRule(world: World, { method, path }: LoggedRequest): Rule | undefined {
  const rule = world.rules.find((each) => path.startsWith(each.path) && (each.method ?? method) === method);
  if (rule?.times !== undefined) {
    rule.times -= 1;
    if (rule.times <= 0) world.rules.splice(world.rules.indexOf(rule), 1);
  }
  return rule;
}

/** The stand-in for the service's servers: one function from a request to its reply, with a memory. */
export function createService() {
  const world = new World();
  const app = new Hono<Env>({ strict: true });

  app.use(async (c, next) => {
    c.set('world', world);
    if (c.req.path.startsWith('/__')) return next();
    const entry = log(c, world, c.req.raw.body ? await bodyOf(c) : undefined);
    const rule = takeRule(world, entry);
    if (rule?.delay) await wait(rule.delay);
    if (rule?.status) c.res = Response.json(rule.body === undefined ? {} : rule.body, { status: rule.status });
    else await next();
    if (rule?.returnDelay) await wait(rule.returnDelay);
    // As the page of a network in between: the client takes it for no answer
    if (rule?.losesAnswer) c.res = new Response('<html></html>');
    // No browser keeps what belongs to a user: the next one at this device could read it
    if (!c.res.headers.has('Cache-Control')) c.res.headers.set('Cache-Control', 'no-store');
    entry.status = c.res.status;
  });

  app.onError((error, c) => {
    if (!(error instanceof Refusal)) throw error;
    return c.json({ message: say(c, error.wording), errors_detail: tell(c, error.details ?? {}) }, error.status);
  });
  app.notFound((c) => c.json({ message: say(c, notFound().wording), errors_detail: {} }, 404));

  app.route('/', control);
  for (const domain of open) app.route('/', domain);
  app.use(async (c, next) => {
    const session = world.sessionFor(c.req.header('Authorization'));
    if (!session) throw new Refusal(401, { en: 'Please sign in.', vi: 'Vui lòng đăng nhập.', zh: '请登录。' });
    c.set('session', session);
    await next();
  });
  for (const domain of signedIn) app.route('/', domain);

  return { world, handle: async (request: Request): Promise<Response> => app.fetch(request) };
}
