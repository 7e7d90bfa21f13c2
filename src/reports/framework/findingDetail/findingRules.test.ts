import { cancerCode, kindOf } from './findingRules';

const of = (score_mapper_id: string) => ({ category: { score_mapper_id } });

it.each([
  // Code, sex and product; then the texts and the way in which it is told
  ['BREAST', 2, 4, 'BREAST', 'womansBreast'],
  ['BREAST', 1, 4, 'BREASTM', 'other'],
  ['BREAST', 2, 28, 'BREASTM', 'other'],
  ['BREAST', 1, 26, 'BREAST', 'other'],
  ['BreastCancer', 1, undefined, 'BREASTM', 'other'],
  ['BreastCancer', 2, undefined, 'BreastCancer', 'other'],
  ['CERVICAL', 2, 4, 'CERVICAL', 'cervical'],
  ['AsianFlush', 1, 4, 'AsianFlush', 'flush'],
])('%s of sex %s in product %s', (code, gender, product, texts, kind) => {
  expect(cancerCode(of(code), gender, product)).toBe(texts);
  expect(kindOf(texts, gender)).toBe(kind);
});
