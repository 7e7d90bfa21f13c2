import type { AdvocateRegistration } from '../../../core/advocate/records';

export type Values = { [Field in keyof AdvocateRegistration]: AdvocateRegistration[Field] | '' };
export type Field = keyof Values;

export const empty: Values = {
  employee_code: '',
  name: '',
  phone: '',
  email: '',
  headquarter_id: '',
  area_id: '',
  branch_id: '',
  department_id: '',
  employee_title: '',
  permission: '',
  bank_number: '',
  bank_name: '',
  bank_account_owner: '',
  bank_branch: '',
};

/** What people of these permissions have to name, as the service calls them. */
const BRANCH_NEEDED: readonly unknown[] = ['User', 'Admin Phòng', 'Admin CN'];
const DEPARTMENT_NEEDED: readonly unknown[] = ['User', 'Admin Phòng'];

export const needsBranch = ({ permission }: Pick<Values, 'permission'>) => BRANCH_NEEDED.includes(permission);
export const needsDepartment = ({ permission }: Pick<Values, 'permission'>) => DEPARTMENT_NEEDED.includes(permission);

/** The page is the same in every language. */
const messages: { [Name in Field]?: string } = {
  employee_code: 'Mã nhân viên is required',
  name: 'Name is required',
  phone: 'Phone is required',
  email: 'Email is required',
  headquarter_id: 'Headquarter is required',
  area_id: 'Area is required',
  branch_id: 'Branch is required',
  department_id: 'Department is required',
  employee_title: 'Title is required',
  permission: 'Permission is required',
};

export function faultsOf(values: Values): { [Name in Field]?: string } {
  const isAsked = (field: Field) => {
    if (field === 'branch_id') return needsBranch(values);
    return field === 'department_id' ? needsDepartment(values) : true;
  };
  const missing = Object.entries(messages).filter(
    ([field]) => values[field as Field] === '' && isAsked(field as Field),
  );
  return Object.fromEntries(missing);
}

/** From the top down. What is chosen at one level belongs to the choice above it. */
const levels = ['headquarter_id', 'area_id', 'branch_id', 'department_id'] as const;
export type LevelField = (typeof levels)[number];

/** A changed choice takes along all that was chosen below it. */
export function withChoice(values: Values, field: LevelField | 'permission', chosen: Values[LevelField]): Values {
  if (field === 'permission') return { ...values, permission: String(chosen) };
  const below = levels.slice(levels.indexOf(field) + 1).map((level) => [level, '']);
  return { ...values, ...Object.fromEntries(below), [field]: chosen };
}
