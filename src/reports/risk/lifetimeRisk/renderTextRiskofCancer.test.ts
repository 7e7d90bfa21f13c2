import { plainText } from '../../../foundation/html/parseHtml';
import { renderTextRiskofCancer } from './renderTextRiskofCancer';

const read = (risks: Partial<Parameters<typeof renderTextRiskofCancer>[0]>) =>
  plainText(renderTextRiskofCancer({ language: 'en', ethnicity: 1, name: 'breast cancer', ...risks }));

test.each([
  [
    { male: 0.1, female: 12.9 },
    'The risk that a man will develop breast cancer in his lifetime is about 1 in 1000 (0.1%).For women the chance is about 1 in 8 (12.9%).',
  ],
  [
    { male: 0.1, female: 12.9, language: 'vi' },
    'Nguy cơ một người đàn ông mắc breast cancer trong suốt quãng đời là khoảng 1 trên 1000 (0.1%).Đối với phụ nữ rủi ro là khoảng 1 trên 8 (12.9%).',
  ],
  [
    { male: 0.2, female: 12.9, cancer: 'BREAST' },
    '1 in 8 (12.9%) women will have breast cancer.Men get breast cancer too. The life time risk\u00a0for men is 1 in 500 (0.2%).',
  ],
  [
    { male: 0, female: 40, gender: 2 },
    'It’s possible for a person to develop breast cancer even without a genetic mutation. For Asian women, the overall lifetime risk of developing breast cancer is 1 in 3 (40%).',
  ],
  [
    { male: 0.1, cancer: 'BREASTM', ethnicity: 2 },
    'A man’s overall lifetime risk of developing breast cancer is 1 in 1000 (0.1%).',
  ],
  // The other sex's figure alone
  [{ male: 0.1, gender: 2 }, ''],
  [{ female: 12.9, gender: 1 }, ''],
  [{ male: 0.1 }, ''],
  [{}, ''],
  [{ male: 0, female: 0 }, ''],
  [{ male: 0, cancer: 'TESTICULAR' }, ''],
])('the risks %j read "%s"', (risks, text) => {
  expect(read(risks)).toBe(text);
});
