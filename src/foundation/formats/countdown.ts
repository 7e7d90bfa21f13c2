const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** "02:00". Hours are not shown. */
export const minutesAndSeconds = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
