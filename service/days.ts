/** Sample data never grows old: all its dates count from today. */

const DAY = 86_400_000;

const two = (number: number) => String(number).padStart(2, '0');

/** By the calendar, so that no change of the clocks moves it. */
function dateIn(days: number, hour?: number): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  if (hour !== undefined) date.setHours(Math.floor(hour), Math.round((hour % 1) * 60), 0, 0);
  return date;
}

/** ISO 8601; with an hour: at that time of day. */
export const inDays = (days: number, hour?: number): string => dateIn(days, hour).toISOString();

/** "DD/MM/YYYY" */
export function dayText(days: number): string {
  const date = dateIn(days);
  return `${two(date.getDate())}/${two(date.getMonth() + 1)}/${date.getFullYear()}`;
}

/** "YYYY-MM" */
export function monthOf(time: string | Date): string {
  const date = new Date(time);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}`;
}

/** "YYYY-MM"; 0 is this month. */
export function monthText(months: number): string {
  const today = new Date();
  return monthOf(new Date(today.getFullYear(), today.getMonth() + months, 1));
}

/** How many midnights have passed since then. */
export function daysSince(time: string): number {
  const [then, now] = [new Date(time), new Date()].map((date) => date.setHours(0, 0, 0, 0));
  return Math.round(((now ?? 0) - (then ?? 0)) / DAY);
}

/** In full years, of somebody born on "DD/MM/YYYY". */
export function ageOf(birthday: string): number {
  const [day = 1, month = 1, year = 0] = birthday.split('/').map(Number);
  const today = new Date();
  const isBefore = today.getMonth() + 1 < month || (today.getMonth() + 1 === month && today.getDate() < day);
  return today.getFullYear() - year - (isBefore ? 1 : 0);
}

/** Dates in sample files: "-12 15:05" is twelve days ago at that time, "-125" a day alone. */
export function fromToday(text: string): string {
  const [days, time] = text.split(' ');
  if (!time) return dayText(Number(days));
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const date = dateIn(Number(days), hours + minutes / 60);
  // What has happened today can't lie ahead
  return (Number(days) === 0 && date > new Date() ? dateIn(-1, hours + minutes / 60) : date).toISOString();
}
