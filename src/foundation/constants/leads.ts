/** `lead_type` of a lead, the query value of lead lists and the keys of lead counts. */
export const leadType = {
  /** Early adopter: a partner bank's customer who converts early. */
  KHACH_HANG_CHUYEN_DOI_SOM: 'KHACH_HANG_CHUYEN_DOI_SOM',
  /** Late adopter. */
  KHACH_HANG_CHUYEN_DOI_MUON: 'KHACH_HANG_CHUYEN_DOI_MUON',
  /** Has paid. */
  KHACH_HANG_THANH_CONG: 'KHACH_HANG_THANH_CONG',
  /** Not qualified. */
  KHACH_HANG_KHONG_CHUYEN_DOI: 'KHACH_HANG_KHONG_CHUYEN_DOI',
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
  EXPIRING: 'EXPIRING',
  /** Has paid this month; a key of counts only. */
  KHACH_HANG_THANH_CONG_THANG_NAY: 'KHACH_HANG_THANH_CONG_THANG_NAY',
} as const;

/** Whose lead definitions an advocate or organisation works with: the service's own or a partner bank's. */
export const leadDefinitionGroup = {
  BASIC: 'BASIC',
  VOZ: 'VOZ',
  RIVORUV: 'RIVORUV',
} as const;

/** `status_of_stage` of a lead: the stages of the lead funnel. */
export const STATUS_OF_STAGE = {
  CREATED: 1,
  CONTACTED: 2,
  CREATED_ORDER: 3,
  PAYMENT_DONE: 4,
} as const;

/** How far an ordered test has come, in the order of the process. */
export const STATUS_SERVICE_PROCESS = {
  /** Saliva kits sent to the customer. */
  customer_receive: 1,
  /** Samples arrived at the service. */
  sample_collection_tessaron: 2,
  /** Samples sent on to the laboratory. */
  sample_collection_us: 3,
  test_report_issuance: 4,
  customer_consult: 5,
} as const;

export const marriageStatus = {
  single: 0,
  married: 1,
} as const;
