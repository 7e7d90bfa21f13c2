import { bookingRoute } from '../../core/booking/bookingRoute';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { showConfirm } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';

/** Leaves the wizard for the page that lists the sessions. */
export function showBookings(): void {
  NavigationHelper.goBack();
  NavigationHelper.navigate(bookingRoute());
}

/** Nobody knows whether it has been booked: the lists will tell. */
export function tellUnclear(message: string): void {
  const [view, close] = [t('view_all_your_bookings'), t('close')];
  showConfirm('', message, view, close, (label) => label === view && showBookings());
}
