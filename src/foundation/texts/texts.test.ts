/*
 * Compares the English, Vietnamese and Chinese catalogues with each other and with the operator
 * data. Each is flattened once into a map from dotted key to text, the key form that look-ups
 * take, and every test reads these maps. The first test compares its list of exceptions exactly,
 * so a text that gets translated must also leave that list.
 */
import { operator } from '../operator';
import { en } from './en';
import { vi } from './vi';
import { zh } from './zh';

interface Texts {
  readonly [key: string]: string | Texts;
}

/**
 * Carries the section's name and its dot down in `path`: `{ edit: 'Edit', step: { one: 'First' }
 * }` gives `edit` and `step.one`.
 */
const flatten = (texts: Texts, path = ''): [string, string][] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'string' ? [[path + key, text]] : flatten(text, `${path}${key}.`),
  );

const catalogues = { en: new Map(flatten(en)), vi: new Map(flatten(vi)), zh: new Map(flatten(zh)) };
const languages = ['en', 'vi', 'zh'] as const;
/**
 * The union of all three, because a key that only one catalogue has must count as missing in the
 * others.
 */
const allKeys = [...new Set(languages.flatMap((language) => [...catalogues[language].keys()]))];

/** Texts that a language leaves out on purpose: the English one shows instead. */
const leftOut = {
  en: ['new_referral.received_from_using_link_2'],
  vi: [
    'cart_and_shop.expired_in_day',
    'cart_and_shop.expired_in_days',
    'genetic_profiles.number_metabolic_conditions',
    'gift_voucher.you_save',
  ],
  zh: [
    'affiliate.account_information',
    'affiliate.employee_code',
    'affiliate.national_id_passport',
    'affiliate.please_seclect_lead',
    'affiliate.tax_number',
    'affiliate.title_advocate',
    'currency',
    'nestling.detail_analysis',
    'new_referral.received_from_using_link_2',
    'to_confirm_email_opt',
  ],
};

/** Their Vietnamese sentences count differently. */
const ownPlaceholders = ['nestling.by_analyzing_gen', 'genetic_profiles.number_trait_have_unlocked'];

/** English words that are spelled like their keys; anywhere else that is a text not yet written. */
const spelledLikeKey = ['Airdrop', 'Commission', 'Reward', 'Unlock', 'Withdraw', 'edit', 'step'];

/**
 * Set and sorting make repeats and word order irrelevant: `{{b}} {{a}} {{a}}` gives `{{a}}`,
 * `{{b}}`. A text without any gives an empty list.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\{.*?\}\}/g))].sort();
/**
 * Repeated tags count here, but `<br />`, `<br/>` and `<br>` are all taken as `<br>`.
 */
const markup = (text: string) => (text.match(/<[^>]+>/g) ?? []).map((tag) => tag.replace(/\s*\/>$/, '>')).sort();
const entries = (text: string) => [...text.matchAll(/\[\[(.*?)\]\]/g)].map(([, entry = '']) => entry);

/** The keys whose text in this language differs from the English one in what `part` takes out of it. */
const differing = (language: 'vi' | 'zh', part: (text: string) => string[]) =>
  [...catalogues[language]]
    .filter(([key, text]) => {
      const english = catalogues.en.get(key);
      // Joined because two arrays are never equal by `!==`, even with equal members.
      return english !== undefined && part(text).join() !== part(english).join();
    })
    .map(([key]) => key);

test.each(languages)('%s holds every text but those left out on purpose', (language) => {
  const missing = allKeys.filter((key) => !catalogues[language].has(key));
  // The order matters to `toEqual`, so each list above has to stay sorted.
  expect(missing.sort()).toEqual(leftOut[language]);
});

test.each(languages)('%s has no text that is still its own key', (language) => {
  const unwritten = [...catalogues[language]].filter(([key, text]) => text === key && !spelledLikeKey.includes(key));
  expect(unwritten).toEqual([]);
});

test.each(languages)('%s names only operator data that exist', (language) => {
  const unknown = [...catalogues[language]].filter(([, text]) =>
    entries(text).some((entry) => !Object.hasOwn(operator, entry)),
  );
  expect(unknown).toEqual([]);
});

test.each(['vi', 'zh'] as const)('%s has the placeholders and the markup of the English texts', (language) => {
  expect(differing(language, placeholders).filter((key) => !ownPlaceholders.includes(key))).toEqual([]);
  expect(differing(language, markup)).toEqual([]);
});
