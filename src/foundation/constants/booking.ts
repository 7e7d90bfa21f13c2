/** `status` of a consultation appointment. */
export const bookingStatus = {
  new: 1,
  scheduled: 2,
  done: 3,
  canceled: 4,
  noShow: 5,
  ready: 6,
  rescheduled: 7,
} as const;

/** `meeting_type` of a consultation channel. */
export const meetingType = {
  meetUp: 1,
  /** By phone: the consultant calls the person who listens. */
  online: 2,
  google_meet: 3,
} as const;

export const TypeConsultationView = {
  /** An appointment slot that is available and not yet booked. */
  NEW: 0,
} as const;

/** `type` of a message by which a consultant drives a shared report view. */
export const typeAction = {
  MOVE_ACTION: 1,
  CLICK_ACTION: 2,
  NAVIGATE_ACTION: 3,
  GO_BACK: 4,
  SHARE_REPORT: 5,
  STOP_SHARE_REPORT: 6,
  CHANGE_REPORT_VIEW: 7,
  CANCEL_VIEW_REPOT: 8,
} as const;

/** The kind of container that such a message scrolls. */
export const scrollType = {
  FLATLIST: 1,
  SCROLLVIEW: 2,
} as const;
