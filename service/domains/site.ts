/*
 * Serves the public site: stored pages by id, two addresses with a form, and the font files. Each
 * form is a `Form` record of wordings, and `page` turns it into HTML in one language. Submitting
 * leads back to the same address with the fields in the query, so the route runs again and picks
 * the record anew before `page` shows the thanks. No state is kept between the two requests; the
 * query carries everything.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { html } from 'hono/html';
import { type Call, clientLanguage, notFound, routes } from '../http';
import { sitePages } from '../samples/sitePages';
import { webPage } from '../webPage';
import { inLanguage, languageOf, type Wording, words } from '../words';

const looks = html`
  h2 { font-size: 24px; line-height: 32px; font-weight: 600; margin: 8px 0 }
  p { margin: 0 0 8px; color: #555 }
  label { display: block; margin-top: 20px; font-size: 14px; color: #646464 }
  input, select, textarea { display: block; box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 6px; padding: 12px; font: 16px Tessaron, sans-serif; color: #242424; background: #f4f4f4; border: 0; border-bottom: 1px solid #707070; border-radius: 0 }
  button { width: 100%; height: 50px; margin-top: 28px; font: 600 16px Tessaron, sans-serif; color: #fff; background: #5086f2; border: 0; border-radius: 5px }
  .sent { padding-top: 64px; text-align: center }`;

/**
 * Both a key in the choices of `contact` and the topic that the contact route compares with. The
 * two uses must stay equal, or choosing this topic would no longer lead to the deletion wording.
 */
const DELETION = 'account-deletion-request';

interface Form {
  title: Wording;
  /**
   * Without it the paragraph below the title is left out.
   */
  about?: Wording;
  /** By the topic that addresses name. */
  choices: Record<string, Wording>;
  /**
   * Shown in place of the form once the query holds a non-empty `sent`.
   */
  thanks: { title: Wording; about: Wording };
}

const called = {
  title: words('Thank you', 'Cảm ơn bạn', '谢谢'),
  about: words('We will call you soon.', 'Chúng tôi sẽ sớm gọi lại cho bạn.', '我们会尽快致电给您。'),
};

const contact: Form = {
  title: words('Contact us', 'Liên hệ với chúng tôi', '联系我们'),
  choices: {
    question: words('Question about a test', 'Câu hỏi về xét nghiệm', '检测咨询'),
    [DELETION]: words('Account Deletion Request', 'Yêu cầu xóa tài khoản', '账户删除申请'),
  },
  thanks: called,
};

/**
 * The spread comes first so that the title and thanks below replace those of `contact`, while the
 * choices stay shared. Someone can thus still change the topic on this form.
 */
const deletion: Form = {
  ...contact,
  title: words('Delete account', 'Xóa tài khoản', '删除账户'),
  about: words(
    'Your profiles, reports and vouchers go with it. Please save the reports that you want to keep.',
    'Hồ sơ, báo cáo và voucher của bạn cũng sẽ bị xóa. Vui lòng lưu lại những báo cáo bạn muốn giữ.',
    '您的档案、报告和优惠券将一并删除。请先保存您想保留的报告。',
  ),
  thanks: {
    title: words('We have your request', 'Chúng tôi đã nhận yêu cầu', '已收到您的申请'),
    about: words(
      'Your account will be deleted within 7 to 10 working days. We call you first to make sure that it was you.',
      'Tài khoản của bạn sẽ được xóa trong 7-10 ngày làm việc. Chúng tôi sẽ gọi cho bạn trước để xác nhận.',
      '您的账户将在 7-10 个工作日内删除。我们会先致电给您确认。',
    ),
  },
};

const printing: Form = {
  title: words('Have your report printed', 'Yêu cầu in báo cáo', '申请打印报告'),
  choices: {
    report: words('Printed report', 'Báo cáo in', '打印报告'),
    explained: words('Printed report with an explanation', 'Báo cáo in kèm giải thích', '打印报告及解读'),
  },
  thanks: called,
};

/** A page with a form. It is sent to itself, and thanks then. */
function page(c: Call, { title, about, choices, thanks }: Form) {
  // The form has no action or method, so the browser sends it by GET and replaces the old query.
  // Choosing account deletion on the contact page gives `sent=1`, the language,
  // `topic=account-deletion-request` and the typed fields; the route then passes `deletion`, and
  // its own thanks appear.
  const { topic, sent } = c.req.query();
  // Some addresses name no language
  const language = c.req.query('lang') ? languageOf(c.req.query('lang')) : clientLanguage(c);
  const tell = (wording: Wording) => inLanguage(language, wording);
  // The hidden `lang` field carries the language over to the thanks, since the old query is lost
  // on sending. The select marks the option whose key equals `topic`; with an unknown topic none
  // is marked and the browser shows the first.
  const body = sent
    ? html`<div class="sent">
        <svg width="72" height="72" viewBox="0 0 72 72" fill="none" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"><circle cx="36" cy="36" r="36" fill="#e9f7ef"/><path d="M24 37l8 8 16-17" stroke="#199b50"/></svg>
        <h2>${tell(thanks.title)}</h2><p>${tell(thanks.about)}</p>
      </div>`
    : html`<h2 id="section_contact_us">${tell(title)}</h2>${about && html`<p>${tell(about)}</p>`}
      <form>
        <input type="hidden" name="sent" value="1" /><input type="hidden" name="lang" value="${language}" />
        <label>${tell(words('Topic', 'Chủ đề', '主题'))}
          <select name="topic">${Object.entries(choices).map(([name, choice]) => html`<option value="${name}" ${name === topic ? 'selected' : ''}>${tell(choice)}</option>`)}</select>
        </label>
        <label>${tell(words('Phone number', 'Số điện thoại', '电话号码'))}<input name="phone" type="tel" autocomplete="tel" required /></label>
        <label>${tell(words('Message', 'Nội dung', '留言'))}<textarea name="message" rows="4"></textarea></label>
        <button>${tell(words('Send', 'Gửi', '发送'))}</button>
      </form>`;
  return webPage(c, language, tell(title), looks, body);
}

const FONTS = join(__dirname, '../../src/assets/fonts');

/** The public web site. */
export const site = routes()
  .get('/site/wp-json/wp/v2/pages/:id', (c) => {
    const found = sitePages[c.req.param('id')];
    if (!found) throw notFound();
    return c.json(found);
  })
  .get('/site/contact', (c) => page(c, c.req.query('topic') === DELETION ? deletion : contact))
  .get('/site/report-printing-request', (c) => page(c, printing))
  .get('/site/fonts/:file{TessaronSans(-Bold)?\\.woff2}', async (c) => {
    // The route pattern admits just TessaronSans.woff2 and TessaronSans-Bold.woff2, so no other
    // name reaches the file system here.
    const letters = Uint8Array.from(await readFile(join(FONTS, c.req.param('file'))));
    return c.body(letters, 200, { 'Content-Type': 'font/woff2', 'Cache-Control': 'public, max-age=86400' });
  });
