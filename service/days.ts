/** Sample data never grows old: all its dates count from today. */

const DAY = 86_400_000;

/** ISO 8601; with an hour: at that time of day. */
export function inDays(days: number, hour?: number): string {
  const date = new Date(Date.now() + days * DAY);
  if (hour !== undefined) date.setHours(Math.floor(hour), (hour % 1) * 60, 0, 0);
  return date.toISOString();
}

/** "DD/MM/YYYY" */
export function dayText(days: number): string {
  const [year, month, day] = inDays(days).slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
}

/** "YYYY-MM"; 0 is this month. */
export function monthText(months: number): string {
  const date = new Date();
  return new Date(Date.UTC(date.getFullYear(), date.getMonth() + months, 1)).toISOString().slice(0, 7);
}

/** Dates in sample files: "-12 15:05" is twelve days ago at that time, "-125" a day alone. */
export function fromToday(text: string): string {
  const [days, time] = text.split(' ');
  if (!time) return dayText(Number(days));
  const date = new Date(Date.now() + Number(days) * DAY);
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  date.setHours(hours, minutes, 0, 0);
  return date.toISOString();
}
