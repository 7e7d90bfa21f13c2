import type { Id } from '../../foundation/id';

type Part = Id | null | undefined;

/** Addresses treat these as "here" and "one up", however they are written. */
const steps: Part[] = ['.', '..'];

/**
 * A path with each part encoded, so that no id, code or typed text can lead a request elsewhere. What the request
 * cannot do without stands here, also in the query; all else belongs into `params`. The text is made when the request
 * is: with a part missing nothing is sent and the call rejects.
 */
export function path(texts: TemplateStringsArray, ...parts: Part[]): () => string {
  return () => {
    if (parts.some((part) => part === null || part === undefined || part === '' || steps.includes(part))) {
      throw new Error(`A part is missing in ${texts.join('…')}`);
    }
    return texts.reduce((before, text, index) => before + encodeURIComponent(String(parts[index - 1])) + text);
  };
}
