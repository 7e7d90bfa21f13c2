import type { Relationship } from '../../src/core/profiles/records';
import { type Worded, words } from '../words';
import { type PersonId, persons } from './persons';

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
  relationship(19, 'relative', 'Relative', 'Họ hàng', '亲戚'),
  relationship(18, 'friend', 'Friend', 'Bạn bè', '朋友'),
];

const family: Partial<Record<PersonId, Partial<Record<PersonId, string>>>> = {
  9901: { 9902: 'husband', 9903: 'mother-in-law', 9906: 'son', 9907: 'daughter' },
  9902: { 9901: 'wife', 9903: 'mother', 9906: 'son', 9907: 'daughter' },
  9903: { 9901: 'relative', 9902: 'son', 9906: 'relative', 9907: 'relative' },
};

const idOf = (name: string | null) =>
  (Object.keys(persons).map(Number) as PersonId[]).find((id) => persons[id].name === name);

/** What somebody is to the user, by their names; whoever isn't of the family is a friend. */
export function relationshipBetween(user: string | null, other: string): number {
  const [userId, otherId] = [idOf(user), idOf(other)];
  const code = (userId && otherId && family[userId]?.[otherId]) ?? 'friend';
  return Number(relationships.find((each) => each.code === code)?.id);
}

export const relationshipOf = (id: unknown): Worded<Relationship> | undefined =>
  [yourself, ...relationships].find((each) => String(each.id) === String(id));
