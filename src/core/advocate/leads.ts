import {
  leadDefinitionGroup,
  leadType,
  STATUS_OF_STAGE,
  STATUS_SERVICE_PROCESS,
} from '../../foundation/constants/leads';
import { arrayFormat } from '../../foundation/formats/lists';
import { formatPhoneNumber, normalizePhone } from '../../foundation/formats/phone';
import type { Id } from '../../foundation/id';
import type { TextKey } from '../../foundation/texts/keys';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import type { Lead, LeadChange, LeadGroup, NewLeadRelative, TrackedService } from './records';

const { CREATED, CONTACTED, CREATED_ORDER, PAYMENT_DONE } = STATUS_OF_STAGE;

const stageTexts: Record<number, TextKey> = {
  [CREATED]: 'affiliate.already_create',
  [CONTACTED]: 'affiliate.contacted',
  [CREATED_ORDER]: 'affiliate.have_order_created',
  [PAYMENT_DONE]: 'affiliate.payment_done',
};

/** How far somebody has come on the way to a paid test. */
export const leadStageText = (stage: number | undefined): TextKey | undefined => stageTexts[stage ?? 0];

interface LeadTypeLook {
  text?: TextKey;
  color: string;
  /** Of the whole row. */
  tint?: string;
}

const typeLooks: Record<string, LeadTypeLook> = {
  [leadType.KHACH_HANG_CHUYEN_DOI_SOM]: { text: 'affiliate.early_adopter', color: Colors.greenApple },
  [leadType.KHACH_HANG_CHUYEN_DOI_MUON]: {
    text: 'affiliate.late_adopter',
    color: Colors.riskColor,
    tint: 'rgba(250, 153, 57, 0.05)',
  },
  [leadType.KHACH_HANG_KHONG_CHUYEN_DOI]: {
    text: 'affiliate.non_qualified_lead',
    color: Colors.brickRed,
    tint: 'rgba(252, 21, 83, 0.05)',
  },
  [leadType.ACTIVE]: { text: 'affiliate.new_lead', color: Colors.janitor },
  [leadType.EXPIRING]: { text: 'affiliate.expiring', color: Colors.riskColor },
};

export const leadTypeLook = (type: string | undefined): LeadTypeLook =>
  typeLooks[type ?? ''] ?? { color: Colors.darkGray };

/** The types by which leads can be told apart, for the service's own advocates and for those of partner banks. */
export const filterTypes = (group: string | undefined): string[] =>
  group === leadDefinitionGroup.BASIC
    ? [leadType.ACTIVE, leadType.EXPIRING]
    : [leadType.KHACH_HANG_CHUYEN_DOI_SOM, leadType.KHACH_HANG_CHUYEN_DOI_MUON, leadType.KHACH_HANG_KHONG_CHUYEN_DOI];

/** Branches have some of their leads listed by who holds them. */
export const isGroup = (row: Lead | LeadGroup): row is LeadGroup => !('id' in row);

/** Neither a customer nor somebody whom the advocate has lost. */
export const isStillLead = ({ lead_type }: Pick<Lead, 'lead_type'>): boolean =>
  lead_type !== leadType.KHACH_HANG_THANH_CONG && lead_type !== leadType.EXPIRED;

export const phoneOf = ({ userprofile, contact_phone }: Lead): string => userprofile?.phone || contact_phone || '';

/** A number as the lists write it, where a dash stands for none. */
export const phoneText = (phone: string | null | undefined): string => formatPhoneNumber(phone) || '---';

/** The name or, without one, the number as all pages write it. */
export const leadName = (lead: Lead): string => lead.contact_name || formatPhoneNumber(phoneOf(lead));

/** What events tell of a lead. */
export const leadEventParams = (lead: Lead) => ({ leadID: lead.id, name: lead.contact_name || phoneOf(lead) });

/** How long a lead stays with its advocate: the last day and those after it are told in words. */
export function daysLeftText(days: number, t: (key: TextKey) => string): string {
  if (days < 0) return t('affiliate.expired');
  if (days === 0) return t('affiliate.expires_today');
  return `${days} ${t(days > 1 ? 'day_2s' : 'day_2')}`;
}

const serviceLists = {
  [STATUS_SERVICE_PROCESS.customer_receive]: 'list_service_in_customer_receive',
  [STATUS_SERVICE_PROCESS.sample_collection_tessaron]: 'list_services_with_sample_collection_tessaron',
  [STATUS_SERVICE_PROCESS.sample_collection_us]: 'list_services_with_sample_collection_us',
  [STATUS_SERVICE_PROCESS.test_report_issuance]: 'list_services_with_test_report_issuance',
  [STATUS_SERVICE_PROCESS.customer_consult]: 'list_services_with_customer_consult',
} as const satisfies Record<number, keyof Lead>;

/** The bought tests that stand at one stage of the process. */
export function servicesAt(lead: Lead, stage: number): TrackedService[] {
  const list = lead[serviceLists[stage as keyof typeof serviceLists]];
  return Array.isArray(list) ? list : [];
}

interface CustomerTier {
  id: number;
  text: TextKey;
  value: number | string;
}

/** What kind of customer somebody is to a partner bank. */
export const customerTiers: readonly CustomerTier[] = [
  { id: 1, text: 'affiliate.member', value: 1 },
  { id: 2, text: 'affiliate.saphire', value: 2 },
  { id: 3, text: 'affiliate.ruby', value: 3 },
  { id: 4, text: 'affiliate.diamond', value: 4 },
  { id: 5, text: 'affiliate.blue_diamond', value: 5 },
  { id: 6, text: 'affiliate.gold', value: 6 },
  { id: 7, text: 'affiliate.platinum', value: 7 },
  // Opens a field for a text of one's own
  { id: 8, text: 'cart_and_shop.other', value: 'OTHER-CUSTOMER' },
];

/** What the forms for leads and their relatives hold; an empty text stands for what is not known. */
export interface LeadValues {
  name: string;
  phone: string;
  dialCode: string;
  cif: string;
  address: string;
  email: string;
  age: string;
  gender: number | '';
  /** "DD/MM/YYYY" */
  birthday: string;
  tier: { id?: Id; name?: string | null } | null;
  /** 0 single, 1 married. */
  marriage: number | '';
  children: string;
  note: string;
  /** Of a relative. */
  relationship: { id: Id; name?: string | null; short_name?: string | null } | null;
}

/** The service takes "no age" for 0. */
const ageOf = (text: string): number | null => Number.parseInt(text, 10) || null;

/** 0 children are an answer, but "00" is none. */
const childrenOf = (text: string): number | null => (text === '0' ? 0 : Number.parseInt(text, 10) || null);

const numberOf = ({ dialCode, phone }: LeadValues): string => dialCode + normalizePhone(phone);

/** What is not known is left out, or sent as the service expects it of a new lead. */
export function newLeadBody(values: LeadValues, test_category_ids: Id[]): LeadChange {
  const { name, address, email, age, gender, note, birthday, marriage, children, tier, cif } = values;
  return {
    test_category_ids,
    customer_name: name,
    customer_phone: numberOf(values),
    customer_address: address,
    customer_email: email,
    customer_age: ageOf(age),
    customer_gender: gender || null,
    note,
    customer_dob: birthday || undefined,
    customer_marriage: marriage === '' ? undefined : marriage,
    customer_number_children: childrenOf(children) ?? undefined,
    customer_type: tier?.name ?? undefined,
    customer_cif: cif,
  };
}

export function newRelativeBody(values: LeadValues, lead: Id): NewLeadRelative {
  const { name, phone, address, email, age, gender, note, birthday, marriage, children, tier, cif } = values;
  return {
    lead,
    contact_name: name,
    contact_phone: phone ? numberOf(values) : null,
    contact_address: address || null,
    contact_email: email || null,
    age: ageOf(age),
    gender: gender || null,
    note: note || null,
    dob: birthday || null,
    has_married: marriage === 1,
    number_of_children: childrenOf(children),
    customer_type: tier?.name ?? null,
    relationship_to_lead: values.relationship?.id ?? null,
    cif,
  };
}

/** What a lead's form starts with. */
export function valuesOf(lead: Lead): LeadValues {
  const { age, number_children, contact_type, marital_status } = lead;
  const userprofile = lead.userprofile ?? {};
  const isKnown = userprofile.gender === 1 || userprofile.gender === 2;
  return {
    name: lead.contact_name ?? '',
    phone: userprofile.phone ?? '',
    dialCode: '',
    cif: lead.cif ?? '',
    address: userprofile.address ?? '',
    email: userprofile.email ?? '',
    age: age ? String(age) : '',
    gender: isKnown ? (userprofile.gender ?? '') : '',
    birthday: lead.dob ?? '',
    tier: contact_type ? { name: contact_type } : null,
    marriage: marital_status ?? '',
    children: number_children === null || number_children === undefined ? '' : String(number_children),
    note: lead.note ?? '',
    relationship: null,
  };
}

/** A text that is as empty as it was goes back as the service had it. */
const unlessSame = <Kept extends string | null | undefined>(typed: string, kept: Kept): string | Kept =>
  typed === (kept ?? '') ? kept : typed;

/** The whole form, with the services that it doesn't show. Numbers go as texts here, and some twice. */
export function editedLeadBody(values: LeadValues, lead: Lead): LeadChange {
  const { name, cif, address, email, age, gender, birthday, tier, marriage, children, note } = values;
  return {
    test_category_ids: arrayFormat(lead.test_categories).map(({ id }) => id),
    customer_name: name,
    customer_phone: lead.userprofile?.phone ?? '',
    customer_address: unlessSame(address, lead.userprofile?.address),
    customer_email: email,
    customer_age: age || null,
    customer_gender: gender || null,
    note: unlessSame(note, lead.note),
    dob: unlessSame(birthday, lead.dob),
    customer_type: tier?.name ?? null,
    marriage_status: marriage === '' ? lead.marital_status : marriage,
    number_children: children || null,
    customer_cif: cif,
    customer_dob: birthday || undefined,
    customer_marriage: marriage === 0 || marriage === 1 ? marriage : undefined,
    customer_number_children: children || null,
  };
}

/** Only what a lead would like to know more about changes. */
export function interestsBody(lead: Lead, test_category_ids: Id[]): LeadChange {
  const { age, note } = lead;
  const userprofile = lead.userprofile ?? {};
  return {
    test_category_ids,
    customer_name: lead.contact_name || '',
    customer_phone: userprofile.phone || '',
    customer_address: userprofile.address,
    customer_email: userprofile.email || '',
    customer_age: age ? String(age) : null,
    customer_gender: userprofile.gender ?? null,
    note,
  };
}
