import { bookingStatus } from '../../foundation/constants/booking';
import type { TextKey } from '../../foundation/texts/keys';
import { Colors } from '../../foundation/theme/Colors';

interface StatusLook {
  /** `text` is the same in every language. */
  label: { key: TextKey } | { text: string };
  colour: string;
}

const { protectiveColor, pathogenicColor, davyGrey } = Colors;

const looks: Partial<Record<number, StatusLook>> = {
  [bookingStatus.done]: { label: { key: 'booking.done' }, colour: protectiveColor },
  [bookingStatus.noShow]: { label: { key: 'booking.noShow' }, colour: pathogenicColor },
  [bookingStatus.canceled]: { label: { key: 'booking.canceled' }, colour: davyGrey },
  [bookingStatus.ready]: { label: { text: 'Ready' }, colour: protectiveColor },
  [bookingStatus.rescheduled]: { label: { text: 'Rescheduled' }, colour: davyGrey },
};

/** How a session that is over has ended; nothing to say about one that has only passed. */
export const statusLook = (status: number | undefined): StatusLook | undefined => looks[status ?? 0];
