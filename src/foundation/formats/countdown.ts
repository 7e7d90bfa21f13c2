const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** "02:00", and "61:01" for more than an hour. */
export const minutesAndSeconds = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
