import { filterTypes, leadTypeLook } from '../../../core/advocate/leads';
import { leadDefinitionGroup, leadType } from '../../../foundation/constants/leads';
import { Language } from '../../../foundation/texts/i18n';
import type { TextKey } from '../../../foundation/texts/keys';

interface TypeFilter {
  id: number;
  text: TextKey;
  /** Missing for all types. */
  value?: string;
}

/** All leads, or those of one type, as the organisation tells them apart. */
export const typeFilters = (group: string | undefined): TypeFilter[] => [
  { id: 0, text: 'all' },
  ...filterTypes(group).map((value, index) => ({ id: index + 1, value, text: leadTypeLook(value).text ?? 'all' })),
];

const { KHACH_HANG_CHUYEN_DOI_SOM: EARLY, KHACH_HANG_CHUYEN_DOI_MUON: LATE } = leadType;

/** Of a branch customers and lost leads would come along, unless the types are named. */
export const branchTypes = (group: string | undefined): string[] =>
  group === leadDefinitionGroup.BASIC ? filterTypes(group) : [LATE, EARLY, leadType.KHACH_HANG_KHONG_CHUYEN_DOI];

/** "3  Late Adopters": the words of partner banks begin with a blank, and take an s where the language has one. */
export function countText(count: number, type: string, language: string): string {
  const hasPlural = language !== Language.VN && language !== Language.CN;
  return `${count} ${type}${count !== 1 && hasPlural ? 's' : ''}`;
}
