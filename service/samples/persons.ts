import type { UserProfile } from '../../src/core/account/records';
import { dayText } from '../days';
import type { SamplePerson } from '../state/people';
import { issuedReports } from './reports';

/**
 * The family, friends and unknowns whose samples are tested, the same in every account. An and Bảo are married, Bin
 * and My are their children, Chi is Bảo's mother.
 */
export const persons = {
  9901: { name: 'Lê Hoài An', gender: 2, dob: '07/03/1990', ethnicity: 1, email: 'an@example.com' },
  9902: { name: 'Trần Quốc Bảo', gender: 1, dob: '02/09/1984', ethnicity: 1, email: 'bao@example.com' },
  9903: { name: 'Phạm Mai Chi', gender: 2, dob: '21/11/1958', ethnicity: 1, email: 'chi@example.com' },
  9904: { name: 'Trịnh Ngọc Ánh', gender: 2, email: 'anh@example.com' },
  9905: { name: 'Trịnh Thu Vân', gender: 2, dob: '30/05/1979', ethnicity: 1, email: 'van@example.com' },
  /** Four and a half, and ten months: children stay as old as their reports need them. */
  9906: { name: 'Trần Gia Bin', gender: 1, dob: dayText(-1650), ethnicity: 1, email: 'an@example.com' },
  9907: { name: 'Trần Gia My', gender: 2, dob: dayText(-300), ethnicity: 1, email: 'an@example.com' },
  9908: { name: 'Sample Person', gender: 1, dob: '02/09/1984', ethnicity: 1 },
  /** A kit that nobody has named yet. */
  9909: { name: '', gender: 1, ethnicity: 1 },
} satisfies Record<number, Omit<SamplePerson, 'tests'>>;

export type PersonId = keyof typeof persons;

/** One of them under the known id, with all reports that are kept as files unless told otherwise. */
export const known = (id: PersonId, more: Partial<SamplePerson> = {}): SamplePerson => ({
  id,
  ...persons[id],
  tests: issuedReports(id),
  ...more,
});

/** The user who is one of them. */
export function profileOf(id: PersonId): Pick<UserProfile, 'name' | 'gender' | 'dob'> {
  const { name, gender, dob }: Omit<SamplePerson, 'tests'> = persons[id];
  return { name, gender, dob: dob ?? null };
}
