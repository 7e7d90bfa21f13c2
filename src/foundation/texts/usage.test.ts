import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './en';

const sources = join(__dirname, '../..');

/** The sections whose screens all exist; a section joins them with its last screen. */
const finished = [
  'adhd',
  'breast',
  'diabetes',
  'feedback',
  'gift_receive',
  'onboarding',
  'report_teaser',
  'security',
  'summary_text_report_allergy',
  'time_display',
] as const;

it('has no text that the client never shows', () => {
  const code = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\./.test(name) && !name.startsWith('foundation/texts/'))
    .map((name) => readFileSync(join(sources, name), 'utf8'))
    .join('\n');
  const keys = finished.flatMap((section) => Object.keys(en[section]).map((key) => `${section}.${key}`));
  expect(keys.filter((key) => !code.includes(key))).toEqual([]);
});
