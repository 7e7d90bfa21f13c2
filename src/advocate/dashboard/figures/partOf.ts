import type { LoadedRecord } from '../../../components/loading/Loaded';

/** One subject of a reply that holds several, with a card of its own. Where the reply lacks it, the card says so. */
export function partOf<Content, Part>(
  page: LoadedRecord<Content>,
  partIn: (content: Content) => Part | undefined,
): LoadedRecord<Part> {
  if (page.content === undefined) return { ...page, content: undefined };
  const content = partIn(page.content) || undefined;
  return { ...page, content, hasFailed: content === undefined };
}
