interface Chunk {
  start: number;
  end: number;
  isHighlighted: boolean;
}

interface Search {
  text: string;
  words: readonly string[];
  /** Otherwise each word is a pattern. */
  isLiteral: boolean;
  sanitize?: (text: string) => string;
}

function patternOf(word: string, isLiteral: boolean): RegExp | undefined {
  try {
    return new RegExp(isLiteral ? word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&') : word, 'gi');
  } catch {
    // A pattern that can't be read matches nothing
    return undefined;
  }
}

/** Parts a text at the places where a word matches, whatever its case. The chunks cover the text in order. */
export function findChunks({ text, words, isLiteral, sanitize = (unchanged) => unchanged }: Search): Chunk[] {
  const searched = sanitize(text);
  const matches = words
    .map(sanitize)
    .filter(Boolean)
    .flatMap((word) => {
      const pattern = patternOf(word, isLiteral);
      return pattern ? [...searched.matchAll(pattern)] : [];
    })
    .map((match) => ({ start: match.index, end: match.index + match[0].length }))
    .filter(({ start, end }) => end > start)
    .sort((one, other) => one.start - other.start);

  const chunks: Chunk[] = [];
  let covered = 0;
  for (const { start, end } of matches) {
    const last = chunks.at(-1);
    if (start > covered) chunks.push({ start: covered, end: start, isHighlighted: false });
    if (last && start <= covered) last.end = Math.max(last.end, end);
    else chunks.push({ start, end, isHighlighted: true });
    covered = Math.max(covered, end);
  }
  if (covered < text.length) chunks.push({ start: covered, end: text.length, isHighlighted: false });
  return chunks;
}
