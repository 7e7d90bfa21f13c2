import { words } from '../words';

/** What a kit's code looks like. */
export const KIT_CODE = /^TSR[0-9A-Z]{11}$/;

/** The kit of a tested person. */
export const kitOf = (person: number): string => `TSR4817K${String(person).padStart(6, '0')}`;

/** Nobody has registered it yet. */
export const NEW_KIT = kitOf(930265);

/** Belongs to somebody else's order. */
export const KIT_OF_ANOTHER_ORDER = kitOf(930404);

export const MYSELF = 2;

/** How the tested persons are related to the user. */
export const relationships = [
  { id: MYSELF, name: words('Myself', 'Bản thân', '本人'), short_name: words('myself', 'bản thân', '本人') },
  { id: 3, name: words('Mother', 'Mẹ', '母亲'), short_name: words('mother', 'mẹ', '母亲') },
  { id: 4, name: words('Father', 'Bố', '父亲'), short_name: words('father', 'bố', '父亲') },
  { id: 5, name: words('Husband', 'Chồng', '丈夫'), short_name: words('husband', 'chồng', '丈夫') },
  { id: 6, name: words('Wife', 'Vợ', '妻子'), short_name: words('wife', 'vợ', '妻子') },
  { id: 7, name: words('Son', 'Con trai', '儿子'), short_name: words('son', 'con trai', '儿子') },
  { id: 8, name: words('Daughter', 'Con gái', '女儿'), short_name: words('daughter', 'con gái', '女儿') },
  { id: 9, name: words('Others', 'Khác', '其他'), short_name: words('other', 'khác', '其他') },
];

/** The same among the relationships of the shop: a friend, unless it has a name there. */
export const shoppingRelationship = (id: unknown): number =>
  ({ 3: 15, 4: 16, 5: 11, 6: 12, 7: 13, 8: 14 })[Number(id)] ?? 18;
