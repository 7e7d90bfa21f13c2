import { bookingStatus } from '../../foundation/constants/booking';
import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';

interface StatusLook {
  text: TextKey;
  colour: string;
}

const { protectiveColor, pathogenicColor, davyGrey } = Colors;

const looks: Partial<Record<number, StatusLook>> = {
  [bookingStatus.done]: { text: 'booking.done', colour: protectiveColor },
  [bookingStatus.noShow]: { text: 'booking.noShow', colour: pathogenicColor },
  [bookingStatus.canceled]: { text: 'booking.canceled', colour: davyGrey },
  [bookingStatus.ready]: { text: 'booking.ready', colour: protectiveColor },
  [bookingStatus.rescheduled]: { text: 'booking.rescheduled', colour: davyGrey },
};

/** How a session that is over has ended; nothing to say about one that has only passed. */
export const statusLook = (status: number | undefined): StatusLook | undefined => looks[status ?? 0];

const { done, noShow, canceled } = bookingStatus;
const ends: readonly unknown[] = [done, noShow, canceled];

/** Lists also mark sessions that are ready or have been moved. */
export const hasEnded = (status: number | undefined): boolean => ends.includes(status);
