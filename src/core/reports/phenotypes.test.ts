import { phenotypeIcon, phenotypeList, phenotypeName, shuffledPhenotypes } from './phenotypes';

it('knows each trait of adults and of children once', () => {
  expect(new Set(phenotypeList.map((entry) => entry.score_mapper_id)).size).toBe(78);
  expect(phenotypeList.slice(0, 2).map((entry) => phenotypeName(entry, 'vi'))).toEqual([
    'Chuyển hoá bột đường',
    'Chuyển hoá bột đường (Trẻ em)',
  ]);
  expect(phenotypeName(phenotypeList[1] as never, 'fr')).toBe('');
});

it('mixes a copy', () => {
  const before = [...phenotypeList];
  const mixed = shuffledPhenotypes();
  expect(phenotypeList).toEqual(before);
  expect(mixed).not.toEqual(before);
  expect(new Set(mixed)).toEqual(new Set(before));
});

it.each([
  ['VitB12Adult', 'b12'],
  ['VitB2', 'vitamins'],
  ['Carb', 'carb'],
  ['CarbAdult', 'carb'],
  ['Music', ''],
])('finds the icon of %s', (code, icon) => {
  const icons = [
    { icon: 'nameless' },
    { score_mapper_id: 'VitB12', icon: 'b12' },
    { score_mapper_id: 'Vit', icon: 'vitamins' },
    { score_mapper_id: 'Carb', icon: 'carb' },
  ];
  expect(phenotypeIcon({ score_mapper_id: code, name_en: '', name_vi: '', 'name_zh-CN': '' }, icons)).toBe(icon);
});
