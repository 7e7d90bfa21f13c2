import type { PdfRequest, PersonConfirmation, ReportCodeRequest } from '../../src/core/reports/records';
import { accountOf, bodyOf, type Call, notFound, Refusal, routes, say, worldOf } from '../http';
import { ONE_TIME_CODE } from '../samples/accounts/sampleAccount';
import { wholeReport } from '../state/results';
import { words } from '../words';
import { personOf } from './profiles';

const wrongCode = words('The code is wrong.', 'Mã không đúng.', '验证码错误。');

/** One code under way for each user. */
const flowOf = (c: Call) => `pdf-${accountOf(c).profile.id}`;

async function sendCode(c: Call) {
  const { otp_key } = await bodyOf<ReportCodeRequest>(c);
  if (!otp_key) {
    throw new Refusal(
      400,
      words('There is nobody to send a code to.', 'Không có nơi nhận mã.', '没有可接收验证码的地址。'),
    );
  }
  worldOf(c).flows.set(flowOf(c), otp_key);
  return c.json({});
}

/** True once for each code that was sent. */
function takeCode(c: Call, code: string | undefined): boolean {
  return code === ONE_TIME_CODE && worldOf(c).flows.delete(flowOf(c));
}

/** Reports as files: who asks for one, and proves to be the person. */
export const pdfRequests = routes()
  .post('/api/v1/mobile-auth/request-otp-pdf-email/', sendCode)
  .post('/api/v1/mobile-auth/resend-otp-pdf-email/', sendCode)
  .post('/api/v3/customer-confirm-info/request-otp/', sendCode)
  .post('/api/v1/pdf-report-request/make-request/', async (c) => {
    const { test_report, requested_email, otp_number } = await bodyOf<PdfRequest>(c);
    const { people, profile } = accountOf(c);
    const person = people.find(({ tests }) => tests.some(({ id }) => id === Number(test_report)));
    const test = person?.tests.find(({ id }) => id === Number(test_report));
    if (!person || !test) throw notFound();
    const known = [wholeReport(person, test).customer?.email, profile.email, person.email];
    if (!known.includes(requested_email) && !takeCode(c, otp_number)) throw new Refusal(400, wrongCode);
    person.email = requested_email;
    return c.json({}, 201);
  })
  .post('/api/v3/customer-confirm-info/confirm/', async (c) => {
    const { customer_id, name, email, gender, dob = '', otp } = await bodyOf<PersonConfirmation>(c);
    const person = personOf(c, customer_id);
    if (!takeCode(c, otp)) {
      const code = 'customer_confirm_information_otp_invalid';
      return c.json({ message: say(c, wrongCode), errors_detail: { code } }, 400);
    }
    const [year, month, day] = dob.split('-');
    Object.assign(person, { name, email, gender, dob: `${day}/${month}/${year}`, isUnconfirmed: false });
    return c.json({});
  });
