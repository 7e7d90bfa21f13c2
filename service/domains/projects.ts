import { checkDaoContributionPending, checkDaoContributionSuccess } from '../../src/core/dao/contributionStates';
import type {
  CreatedContribution,
  DaoBankAccount,
  DaoContribution,
  DaoContributionRequest,
  DaoCurrency,
  DaoMemberRequest,
  DaoPaymentMethod,
  DaoProject,
} from '../../src/core/dao/records';
import type { Page } from '../../src/core/request/types';
import { PaymentStatus, PaymentType } from '../../src/foundation/constants/commerce';
import { ContributionStatus, CurrencyType, paymentMethodCode } from '../../src/foundation/constants/wallet';
import { operator } from '../../src/foundation/operator';
import { inDays } from '../days';
import { accountOf, bodyOf, type Call, notFound, page, Refusal, routes, tell, withId } from '../http';
import { icon, OWN } from '../pictures';
import { content } from '../samples/content';
import { contributionPayment, contributionRecord, projectRecord, rates, stateOf } from '../state/projects';
import { type Worded, words } from '../words';
import { GATEWAY } from './gatewayPages';

type Project = Worded<DaoProject> & { id: number };

const { VERIFYING, WAIT_FOR_PAYMENT, CANCELLED } = ContributionStatus;
const { ALL_BANK_TRANSFER, ATM_CARD, CREDIT_DEBIT_CARD, CRYPTO } = paymentMethodCode;

const allProjects = () => content<{ results: DaoProject[] }>('advocate/dao-projects').results as Project[];
const gatewayOf = (c: Call) => `${new URL(c.req.url).origin}${GATEWAY}`;

/** The newest one: a contributor who gave up may begin anew. */
const ownIn = (c: Call, project: number) => accountOf(c).contributions.find((own) => own.project === project);
const asSeen = (c: Call, project: Project) => projectRecord(project, ownIn(c, project.id), gatewayOf(c));

const projectOf = (c: Call): Project => withId(allProjects(), c.req.param('id'));

const listOf = (c: Call, projects: Project[]) =>
  c.json(
    tell<Page<DaoProject>>(
      c,
      page(
        c,
        projects.map((project) => asSeen(c, project)),
        Number(c.req.query('page[size]')) || undefined,
      ),
    ),
  );

/** Whoever takes part already, or has asked to, can't do so twice. */
function refuseSecond(c: Call, project: Project) {
  const own = ownIn(c, project.id);
  const state = own && stateOf(own);
  if (checkDaoContributionSuccess(state) || checkDaoContributionPending(state)) {
    throw new Refusal(
      400,
      words('You take part in this project already.', 'Bạn đã tham gia dự án này.', '您已参与此项目。'),
    );
  }
}

const roleOf = ({ project_roles = [] }: Project, id: unknown) => withId(project_roles, id);

const newId = (c: Call) => accountOf(c).profile.id * 1000 + accountOf(c).contributions.length;

const currencies: Worded<DaoCurrency>[] = [
  { code: 'USD', name: words('US dollar', 'Đô la Mỹ', '美元'), icon: icon('scale', '3c8d5a'), type: CurrencyType.Fiat },
  {
    code: 'VND',
    name: words('Vietnamese dong', 'Việt Nam đồng', '越南盾'),
    icon: `${OWN}common/ic_flag_vn.png`,
    type: CurrencyType.Fiat,
  },
  { code: 'USDT', name: 'Tether', icon: icon('shield', '2b9c7e'), type: CurrencyType.Crypto },
  { code: 'BNB', name: 'BNB Coin', icon: icon('bolt', 'c99a2e'), type: CurrencyType.Crypto },
];

const methods: Worded<DaoPaymentMethod>[] = [
  {
    code: ALL_BANK_TRANSFER,
    name: words('Bank transfer', 'Chuyển khoản ngân hàng', '银行转账'),
    icon: `${OWN}common/logo_transfer.png`,
  },
  { code: ATM_CARD, name: words('ATM card', 'Thẻ ATM nội địa', '本地 ATM 卡'), icon: `${OWN}common/logo_atm.png` },
  {
    code: CREDIT_DEBIT_CARD,
    name: words('Credit or debit card', 'Thẻ tín dụng hoặc ghi nợ', '信用卡或借记卡'),
    icon: `${OWN}common/logo_mastercard.png`,
  },
];

const cryptoMethod: Worded<DaoPaymentMethod> = {
  code: CRYPTO,
  name: words('Crypto wallet', 'Ví tiền mã hóa', '加密钱包'),
  icon: icon('shield', '2b9c7e'),
};

/** Those of the shop: whoever pays sees one holder everywhere. */
const banks: Worded<DaoBankAccount>[] = [
  {
    account_number: operator.vietcombankAccount,
    account_name: operator.companyName,
    account_branch: operator.vietcombankBranch,
    bank: { icon: `${OWN}common/logo_vietcombank.png` },
  },
  {
    account_number: operator.rivoruvAccount,
    account_name: operator.companyName,
    account_branch: operator.rivoruvBranch,
    bank: { icon: `${OWN}common/logo_rivoruv.png` },
  },
];

/** Projects that the wallet’s owners contribute to. */
export const projects = routes()
  .get('/api/v1/dao/projects/', (c) => {
    const { order_by, search = '' } = c.req.query();
    const wanted = search.toLowerCase();
    const found = allProjects().filter(({ title }) => JSON.stringify(title).toLowerCase().includes(wanted));
    return listOf(
      c,
      order_by === 'latest'
        ? found.reverse()
        : found.sort((one, other) => (other.member_count ?? 0) - (one.member_count ?? 0)),
    );
  })
  .get('/api/v1/dao/projects/me/', (c) => {
    const hasEnded = c.req.query('filter_by') === 'ended';
    const takesPart = (project: Project) => Boolean(asSeen(c, project).my_contribution);
    return listOf(
      c,
      allProjects().filter((project) => takesPart(project) && Boolean(project.funding?.is_expired) === hasEnded),
    );
  })
  .get('/api/v1/dao/projects/:id/', (c) => c.json(tell<DaoProject>(c, asSeen(c, projectOf(c)))))
  .post('/api/v1/dao/projects/:id/members/', async (c) => {
    const project = projectOf(c);
    const { name, project_role } = await bodyOf<DaoMemberRequest>(c);
    const { role } = roleOf(project, project_role);
    refuseSecond(c, project);
    const id = newId(c);
    accountOf(c).contributions.unshift({
      id,
      project: project.id,
      record: { id, state: VERIFYING, role: { name: role?.name }, member: { name }, created_at: inDays(0) },
    });
    return c.json({}, 201);
  })
  .get('/api/v1/dao/projects/:id/contributions/me/', (c) => {
    const own = ownIn(c, projectOf(c).id);
    if (!own) throw notFound();
    return c.json(tell<DaoContribution>(c, contributionRecord(own, gatewayOf(c))));
  })
  .post('/api/v1/dao/projects/:id/contributions/', async (c) => {
    const project = projectOf(c);
    const body = await bodyOf<DaoContributionRequest>(c);
    const { name, currency = '', method = '', token_receipt_address } = body;
    const {
      role,
      min_contribution_amount: least = 0,
      max_contribution_amount: most,
    } = roleOf(project, body.project_role);
    refuseSecond(c, project);
    // In whole cents, or the highest amount would be too much in another currency
    const dollars = Math.round(Number(body.amount) * (rates[currency] ?? Number.NaN) * 100) / 100;
    if (!(dollars >= least && dollars <= (most ?? Number.POSITIVE_INFINITY))) {
      throw new Refusal(400, words('This amount is not possible.', 'Số tiền này không hợp lệ.', '金额无效。'));
    }

    const id = newId(c);
    const record: Worded<DaoContribution> = {
      id,
      state: WAIT_FOR_PAYMENT,
      currency,
      amount: body.amount,
      role: { name: role?.name },
      member: { name, user_portal_id: body.user_portal_id },
      contribution_exchanges: { USD: { exchanged_amount: dollars } },
      created_at: inDays(0),
      token_receipt_address,
      payment_info: { payment_id: id },
    };
    const payment =
      method === ALL_BANK_TRANSFER
        ? undefined
        : contributionPayment(record, method === CRYPTO ? CRYPTO : PaymentType.ONEPAY_INTERNATIONAL);
    accountOf(c).contributions.unshift({ id, project: project.id, record, payment, isNew: true });
    const created: Worded<CreatedContribution> = {
      id,
      payment_id: id,
      payment_gateway: payment
        ? { payment_url: `${gatewayOf(c)}/${payment.uuid}` }
        : { bank_accounts: banks, transfer_message: `VELUNOR ${id}` },
    };
    return c.json(tell<CreatedContribution>(c, created), 201);
  })
  .post('/api/v1/dao/projects/:id/contributions/:contribution/cancel/', (c) => {
    const own = withId(accountOf(c).contributions, c.req.param('contribution'));
    if (!checkDaoContributionPending(stateOf(own))) {
      throw new Refusal(400, words('It can’t be canceled.', 'Không thể hủy.', '无法取消。'));
    }
    own.record.state = CANCELLED;
    return c.json({});
  })
  .get('/api/v1/payment-requests/:id/verify-payment/', (c) => {
    const own = accountOf(c).contributions.find(
      ({ record }) => String(record.payment_info?.payment_id) === c.req.param('id'),
    );
    if (!own) throw notFound();
    return c.json({ status: own.payment?.status === PaymentStatus.PAID ? 'Success' : 'Pending' });
  })
  .get('/api/v1/currencies/', (c) => c.json(tell<Page<DaoCurrency>>(c, page(c, currencies))))
  .get('/api/v1/payment-methods/', (c) => {
    const currency = currencies.find(({ code }) => code === c.req.query('search'));
    const offered = currency?.type === CurrencyType.Crypto ? [cryptoMethod] : methods;
    return c.json(tell<Page<DaoPaymentMethod>>(c, page(c, offered)));
  })
  .get('/api/v1/dao/exchange/conversion/', (c) => {
    const { from_asset = '', amount } = c.req.query();
    const rate = rates[from_asset];
    if (!rate) throw notFound();
    return c.json({ to_amount: Number(amount) * rate });
  });
