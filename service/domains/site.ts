import { html } from 'hono/html';
import { type Call, notFound, routes, say } from '../http';
import { sitePages } from '../samples/sitePages';
import { inLanguage, languageOf, type Wording, words } from '../words';

const style = html`<style>
  body { font: 16px/1.5 system-ui, sans-serif; margin: 0; padding: 8px 20px 40px; color: #242424 }
  label { display: block; margin-top: 14px }
  input, select, textarea { display: block; box-sizing: border-box; width: 100%; padding: 10px; font: inherit; border: 1px solid #ccc; border-radius: 5px }
  button { width: 100%; margin-top: 20px; padding: 13px; font: inherit; font-weight: 600; color: #fff; background: #5086f2; border: 0; border-radius: 5px }
</style>`;

/** A page with a form. It is sent to itself, and thanks then. */
function form(c: Call, title: Wording, choices: Wording[]) {
  const { lang, topic, sent } = c.req.query();
  const tell = (wording: Wording) => (lang ? inLanguage(languageOf(lang), wording) : say(c, wording));
  const thanks = words('Thank you. We will call you.', 'Cảm ơn bạn. Chúng tôi sẽ gọi lại.', '谢谢，我们会致电给您。');
  const body = sent
    ? html`<p>${tell(thanks)}</p>`
    : html`<form>
        <input type="hidden" name="sent" value="1" /><input type="hidden" name="lang" value="${lang ?? ''}" />
        <label>${tell(words('Topic', 'Chủ đề', '主题'))}
          <select name="topic">${choices.map((choice, index) => html`<option ${topic && index === choices.length - 1 ? 'selected' : ''}>${tell(choice)}</option>`)}</select>
        </label>
        <label>${tell(words('Phone number', 'Số điện thoại', '电话号码'))}<input name="phone" type="tel" required /></label>
        <label>${tell(words('Message', 'Nội dung', '留言'))}<textarea name="message" rows="4"></textarea></label>
        <button>${tell(words('Send', 'Gửi', '发送'))}</button>
      </form>`;
  return c.html(html`<!doctype html><meta charset="utf-8" /><meta name="viewport" content="width=device-width" />
    <title>${tell(title)}</title>${style}<h2 id="section_contact_us">${tell(title)}</h2>${body}`);
}

/** The public web site. */
export const site = routes()
  .get('/site/wp-json/wp/v2/pages/:id', (c) => {
    const found = sitePages[c.req.param('id')];
    if (!found) throw notFound();
    return c.json(found);
  })
  .get('/site/contact', (c) =>
    form(c, words('Contact us', 'Liên hệ với chúng tôi', '联系我们'), [
      words('Question about a test', 'Câu hỏi về xét nghiệm', '检测咨询'),
      words('Account Deletion Request', 'Yêu cầu xóa tài khoản', '账户删除申请'),
    ]),
  )
  .get('/site/report-printing-request', (c) =>
    form(c, words('Have your report printed', 'Yêu cầu in báo cáo', '申请打印报告'), [
      words('Printed report', 'Báo cáo in', '打印报告'),
      words('Printed report with an explanation', 'Báo cáo in kèm giải thích', '打印报告及解读'),
    ]),
  );
