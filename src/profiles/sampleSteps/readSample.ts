import type { SampleParam } from '../../core/navigation/params/profiles';
import type { GeneTest } from '../../core/profiles/records';

const TOKENS = /'((?:[^'\\]|\\.)*)'|"((?:[^"\\]|\\.)*)"|\b(True|False|None)\b/g;
const constants: Record<string, string> = { True: 'true', False: 'false', None: 'null' };
const escapes: Record<string, string> = { n: '\n', t: '\t', r: '\r' };

const unescaped = (text: string) => text.replace(/\\(.)/g, (_, letter: string) => escapes[letter] ?? letter);

/** Push messages carry records as text in the service's own notation, `{'id': 12, 'is_kid': False}`. */
function readRecord(text: string): GeneTest {
  const json = text.replace(TOKENS, (_, single?: string, double?: string, constant?: string) =>
    constant ? (constants[constant] ?? '') : JSON.stringify(unescaped(single ?? double ?? '')),
  );
  try {
    return (JSON.parse(json) as GeneTest | null) ?? {};
  } catch {
    return {};
  }
}

/** Whose sample it is, and which: from a tested person, a report on its way or a push message. */
export function readSample({ customer, ...told }: SampleParam) {
  const sample = told.gene_test ?? customer?.gene_test;
  const { id, apply_new_external_states: isNewModel } =
    (typeof sample === 'string' ? readRecord(sample) : sample) ?? {};
  return {
    id,
    /** Missing: its steps tell. */
    isNewModel,
    name: told.name ?? customer?.name,
    gender: Number(told.gender ?? customer?.gender),
  };
}
