import type { Relationship } from '../../src/core/profiles/records';
import { type Worded, words } from '../words';

const relationship = (id: number, code: string, ...names: Parameters<typeof words>): Worded<Relationship> => {
  const name = words(...names);
  return { id, code, name, relation_name: name, short_name: name };
};

export const yourself = relationship(2, 'yourself', 'Yourself', 'Bản thân', '本人');

/** What somebody for whom the user shops can be to the user. */
export const relationships = [
  relationship(11, 'husband', 'Husband', 'Chồng', '丈夫'),
  relationship(12, 'wife', 'Wife', 'Vợ', '妻子'),
  relationship(13, 'son', 'Son', 'Con trai', '儿子'),
  relationship(14, 'daughter', 'Daughter', 'Con gái', '女儿'),
  relationship(15, 'mother', 'Mother', 'Mẹ', '母亲'),
  relationship(16, 'father', 'Father', 'Bố', '父亲'),
  relationship(17, 'mother-in-law', 'Mother-in-law', 'Mẹ chồng', '婆婆'),
  relationship(18, 'friend', 'Friend', 'Bạn bè', '朋友'),
];

/** Of the persons whom every account knows; the others are friends. */
const known: Readonly<Record<number, number>> = { 9901: 12, 9902: 11, 9903: 15, 9906: 13, 9907: 14 };

export const relationshipOf = (id: unknown, person?: number): Worded<Relationship> | undefined =>
  [yourself, ...relationships].find((each) => String(each.id) === String(id ?? known[person ?? 0] ?? 18));
