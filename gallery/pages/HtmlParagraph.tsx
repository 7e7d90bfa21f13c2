/*
 * Puts HTML of many kinds through `HtmlParagraph`, to see how each is laid out. Two long samples
 * are written here: one with the usual elements of an article, one with elements and classes of
 * the app's own. The others come from the app's texts and so change with them. Between them the
 * cases vary the font, the size, the alignment and the colour, and the last one has no content.
 */
import HtmlParagraph from '../../src/components/richText/HtmlParagraph';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { GlobalStyles } from '../../src/foundation/theme/GlobalStyles';
import { scale } from '../../src/foundation/theme/sizes';
import { State, States } from '../States';

/**
 * Makes a picture of one colour as an address that needs no network. The encoding is necessary: a
 * bare # in the colour would begin a fragment and cut the SVG off, and a bare double quote would
 * end the `src` attribute it is put into.
 */
const picture = (width: number, height: number, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/></svg>`,
  )}`;

/**
 * Holds the cases that are easily broken: bold inside a link, a list inside a list item, a table
 * without `thead`, one with five columns for a narrow page, and `sup`, `sub` and a mail link. One
 * picture is 1200 wide, more than a phone's page, and has to shrink; the other is 90 by 90 and
 * should keep its size.
 */
const ARTICLE = `
<p>Ung thư vú là loại ung thư <strong>thường gặp nhất ở phụ nữ Việt Nam</strong>. Khoảng <em>5–10%</em> trường hợp có liên quan đến biến thể di truyền, thường gặp nhất ở gen <a href="https://tessaron.example/brca1">BRCA1 và <b>BRCA2</b></a>.</p>
<h2>Khi nào nên xét nghiệm?</h2>
<p>Hãy trao đổi với chuyên gia tư vấn di truyền nếu gia đình bạn có:</p>
<ul>
  <li>người mắc ung thư vú hoặc buồng trứng trước 50 tuổi;</li>
  <li>nhiều người cùng mắc một loại ung thư:
    <ol><li>ở cùng một bên nội hoặc ngoại;</li><li>trong hai thế hệ liền kề.</li></ol>
  </li>
</ul>
<figure><img src="${picture(1200, 700, '#d9e8ff')}" alt="Phòng xét nghiệm"><figcaption>Phòng xét nghiệm tại Hà Nội</figcaption></figure>
<h3>Kết quả cho biết điều gì</h3>
<table><thead><tr><th>Gen</th><th>Nguy cơ đến 80 tuổi</th></tr></thead>
<tbody><tr><td>BRCA1</td><td>72% ung thư vú, 44% ung thư buồng trứng</td></tr><tr><td>BRCA2</td><td>69% ung thư vú, 17% ung thư buồng trứng</td></tr></tbody></table>
<blockquote>Kết quả âm tính không loại trừ hoàn toàn nguy cơ.</blockquote>
<p style="text-align: center"><img src="${picture(90, 90, '#a2e273')}" alt=""><br/><span style="color:#777777;font-size:12px">Ảnh nhỏ giữ kích thước của mình</span></p>
<table><tr><th>Gene</th><th>Variant</th><th>Classification</th><th>Population frequency</th><th>Associated condition</th></tr><tr><td>BRCA1</td><td>c.5266dupC</td><td>Pathogenic</td><td>0.0002</td><td>Hereditary breast and ovarian cancer</td></tr></table>
<hr><p>10<sup>6</sup> cells, H<sub>2</sub>O. <a href="mailto:help@tessaron.example">help@tessaron.example</a></p>`;

/**
 * `diot`, `margin8` and `margin` are not HTML elements, and the classes mean nothing without the
 * component's own rules, so this sample shows whether those rules are still in place. The empty
 * elements are closed explicitly because HTML has no self-closing form for unknown names. Colours
 * in `style` stand beside classes on the same element, and both must take effect.
 */
const OWN = `<div class="boldTitle">boldTitle</div><div class="row"><diot style="background:red"></diot>A row with a dot and <b>bold</b> words that go on for more than one line of the page.</div><div class="row-view"><diot></diot>A further row.</div><div class="row-view"><span class="semiBold">1.2&nbsp;&nbsp;</span><div class="text-i">A clause beside its number, as policies have them, with words for two lines.</div></div><margin8></margin8><span class="text20Semi" style="color:#fc1553">3</span> pathogenic variants <span class="bold">bold</span> <span class="text12">text12</span> <span class="text14">text14</span> <span class="sup">sup</span> <span class="underline">underline</span> <span class="boldFont">boldFont</span> <b><i>both</i></b><margin></margin>After a margin.`;

/**
 * `t` returns the HTML with its tags, so these cases also show whether the texts suit the
 * component. The phone number is filled in by `t` before the HTML is read. The empty case gets its
 * height and background from `containerStyle`; without them there would be nothing to see.
 */
export default function HtmlParagraphPage() {
  const { t } = useTexts();
  return (
    <States>
      <State name="Article">
        <HtmlParagraph htmlContent={ARTICLE} />
      </State>
      <State name="Own elements and classes">
        <HtmlParagraph htmlContent={OWN} />
      </State>
      <State name="One sentence, centred and grey">
        <HtmlParagraph
          htmlContent={t('we_will_send', { phone: '(+84) 901 234 567' })}
          FontStyle={[GlobalStyles.textGray, { textAlign: 'center' }]}
        />
      </State>
      <State name="Tooltip">
        <HtmlParagraph htmlContent={t('test_report.risk_tooltip')} />
      </State>
      <State name="List with dots">
        <HtmlParagraph htmlContent={t('cart_and_shop.terms_conditions_note')} FontStyle={{ fontSize: scale(14) }} />
      </State>
      <State name="newFont, justified">
        <HtmlParagraph newFont justifyAlign htmlContent={t('cart_and_shop.upgrade_price_interpretative')} />
      </State>
      <State name="Consent letter">
        <HtmlParagraph htmlContent={t('str_policy_content')} FontStyle={GlobalStyles.text12} />
      </State>
      <State name="Sections">
        <HtmlParagraph htmlContent={t('affiliate.what_is_lead')} />
      </State>
      <State name="Empty">
        <HtmlParagraph containerStyle={{ height: 8, backgroundColor: '#f1f3f7' }} />
      </State>
    </States>
  );
}
