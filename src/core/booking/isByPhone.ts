import { meetingType } from '../../foundation/constants/booking';
import type { ConsultationMethod } from './records';

/** The counsellor calls somebody, who has to be chosen. */
export const isByPhone = (channel: ConsultationMethod | undefined): boolean =>
  channel?.meeting_type === meetingType.online;
