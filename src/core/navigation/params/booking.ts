export interface BookingParams {
  ChooseTypeSessionBook: undefined;
  /** `tabFocus` 1 shows what can be booked; the callback follows going back. */
  ConsultationBooking: { tabFocus?: number; onCallBack?: () => void } | undefined;
}
