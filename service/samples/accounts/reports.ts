import { USER_PEMISSION, userType } from '../../../src/foundation/constants/permissions';
import { ReportClass } from '../../../src/foundation/constants/reports';
import type { SamplePerson } from '../../state/people';
import { known, profileOf } from '../persons';
import { issuedReports } from '../reports';
import { allPermissions, type SampleAccount, without } from './sampleAccount';

const { ACCESS_GENETIC_PROFILE, ACCESS_CONFIRM_CUSTOMER } = USER_PEMISSION;
const { USER_TYPE_ISSUED_REPORT: REPORTED } = userType;

/** Their breast cancer reports are of the newer kind. */
const inNewForm = (person: SamplePerson): SamplePerson => ({
  ...person,
  tests: person.tests.map((test) =>
    test.id === 544 || test.id === 545 ? { ...test, reportClass: ReportClass.CANCER_CLASS } : test,
  ),
});

/** Customers with every kind of report. */
export const reports: SampleAccount[] = [
  {
    id: 1025,
    name: 'lab',
    about: 'every kind of report, of a family and its friends',
    permissions: without(ACCESS_GENETIC_PROFILE, ACCESS_CONFIRM_CUSTOMER),
    profile: { ...profileOf(9901), user_type: REPORTED },
    people: ([9901, 9902, 9903, 9904, 9905, 9906, 9907] as const).map((id) => inNewForm(known(id))),
  },
  {
    id: 1026,
    name: 'lab4',
    about: 'the same with a genetic profile, a person to confirm and a full cart',
    permissions: allPermissions,
    profile: { ...profileOf(9901), user_type: REPORTED },
    people: [
      inNewForm(known(9901, { isUnconfirmed: true })),
      known(9902, { tests: [...issuedReports(9902), { product: 213, unlockedIn: 6 }] }),
      known(9905, { tests: [], step: 2 }),
      known(9909, { step: 0 }),
      known(9906),
    ],
    // As much as a cart holds
    cartFor: [[204, 213, 242], [203, 205, 206, 242], [201, 202, 204, 206, 212, 213, 243], [226]],
  },
];
