/*
 * Runs boxesOf from markup to finished boxes. For each row of the table a piece of HTML is laid
 * out with one small set of looks, outline folds the boxes into a line of text, and that line is
 * compared with the expected one. Only what outline prints takes part, so a change in padding or
 * width alone does not show.
 */
import { Fonts } from '../../foundation/theme/Fonts';
import type { Box } from './boxes';
import { boxesOf } from './boxesOf';
import type { Looks } from './surroundings';

/**
 * The spaces of +10 and +5 come from scale(10) and scale(5) in boxesOf, not from here, so the
 * expectations hold only while scale leaves these numbers as they are.
 */
const looks: Looks = {
  base: { fontFamily: Fonts.REGULAR_FONT, fontSize: 16, lineHeight: 22 },
  usual: { b: { fontWeight: 'bold' }, i: { fontStyle: 'italic' }, a: { color: 'blue' }, h2: { fontSize: 22 } },
  tags: { diot: { width: 6 }, margin8: { marginTop: 8 } },
  classes: { row: { paddingRight: 15 }, semiBold: { fontFamily: Fonts.SEMI_BOLD_FONT }, 'text-i': { width: 300 } },
  dot: { width: 6 },
  lineColor: 'grey',
  width: 375,
};

/** The boxes as a short text: [side by side], (one below the other), {face and colour: text}, +space above. */
function outline(boxes: readonly Box[]): string {
  return boxes
    .map((box) => {
      // A space of 0 prints nothing, just like a missing one.
      const above = box.style.marginTop ? `+${String(box.style.marginTop)} ` : '';
      if (box.kind === 'picture') return `${above}<${box.address}>`;
      if (box.kind === 'group') {
        const inner = outline(box.boxes);
        return above + (box.style.flexDirection === 'row' ? `[${inner}]` : `(${inner})`);
      }
      const runs = box.runs.map(({ text, style, link }) => {
        const { fontFamily, color } = { ...box.style, ...style };
        // The regular face leaves an empty string, which filter drops, so plain text without
        // colour or link prints without braces.
        const marks = [fontFamily?.replace('TessaronSans', ''), color, link].filter(Boolean).join(' ');
        return marks ? `{${marks}: ${text}}` : text;
      });
      return above + runs.join('');
    })
    .join(' / ');
}

// In the table case the first cell has rowspan=2, so the second row starts with an empty group,
// printed as (), and c lands under b. In the links case the second address yields no link, and the
// blue of its tag goes with it.
test.each([
  ['blanks as in a browser', ' One \n <b> two</b> <i>three </i>\t', 'One {-Bold: two} {-Italic: three}'],
  [
    'crossed and missing end tags',
    '<b>one <i>two</b> three</i> <b>four',
    '{-Bold: one }{-MediumItalic: two} three {-Bold: four}',
  ],
  [
    'faces by their names',
    '<i style="font-weight:500">a</i><span class="semiBold"><i>b</i></span>',
    '{-MediumItalic: a}{-MediumItalic: b}',
  ],
  ['breaks', 'one <br/> two<br><br>three<br>', 'one\ntwo\n\nthree'],
  ['an empty line', '<p>one</p><br><p>two</p>', 'one / +10 \u200b / +10 two'],
  ['paragraphs apart, blocks close', '<div>a</div><div>b</div><p>c</p>d', 'a / b / +10 c / +10 d'],
  ['a dot beside its text', '<div class="row"><diot></diot>Text <b>bold</b></div>', '[() / Text {-Bold: bold}]'],
  ['a dot left open, outside a row', 'List:<diot>one<diot/>two', 'List: / [() / one] / [() / two]'],
  ['a column beside a number', '<div class="row">1. <span class="text-i">a<p>b</p></span></div>', '[1. / (a / +10 b)]'],
  ['lists', '<ol start="3"><li>a</li><li>b<ul><li>c</li></ul></li></ol>', '([3. / a] / +5 [4. / (b / +5 ([() / c]))])'],
  ['a table', '<table><tr><th rowspan=2>a<th>b<tr><td>c</table>', '([(a) / (b)] / [() / (c)])'],
  ['a block within a line', '<b>one<p>two</p></b>three', '{-Bold: one} / +10 {-Bold: two} / +10 three'],
  [
    'links',
    '<a href="https://a.vn">a <b>b</b></a> <a href="javascript:x()">c</a>',
    '{blue https://a.vn: a }{-Bold blue https://a.vn: b} c',
  ],
  ['pictures and what leads on from them', 'a<a href="tel:1"><img src="b.png"></a>', 'a / +10 <b.png>'],
  ['raised digits', '10<sup>-6</sup> H<sub>2</sub>O', '10⁻⁶ H₂O'],
  ['entities and lone brackets', 'P &lt; 0.05 &amp; BMI <25 &nbsp;x&#8211;y', 'P < 0.05 & BMI <25 \u00a0x–y'],
  [
    'nothing that runs',
    '<script>x</script><style>p{}</style><iframe src="x">y</iframe><p style="display:none">z</p>',
    '',
  ],
])('%s', (_, html, expected) => {
  expect(outline(boxesOf(html, looks))).toBe(expected);
});
