import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fromToday } from '../days';
import { OWN } from '../pictures';
import type { Worded } from '../words';

const DAYS = /^-\d+$|^[-+]?\d+ \d\d:\d\d$/;
const PICTURE = /^\w+\/[\w-]+\.png$/;

function read(_name: string, value: unknown): unknown {
  if (typeof value !== 'string') return value;
  if (DAYS.test(value)) return fromToday(value);
  return PICTURE.test(value) ? OWN + value : value;
}

const texts = new Map<string, string>();

/**
 * Texts and results that are kept as files in the folders beside this one: `content<TestReport>('cancer/report-504')`.
 * Each call gives a copy of its own, with dates counted from today; `tell` chooses the language.
 */
export function content<T>(name: string): Worded<T> {
  const text = texts.get(name) ?? readFileSync(join(__dirname, `${name}.json`), 'utf8');
  texts.set(name, text);
  return JSON.parse(text, read);
}
