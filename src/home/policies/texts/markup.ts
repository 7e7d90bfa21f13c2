/* The shapes of which the documents are made. */

const beside = (mark: string, text: string) => `<div class="row-view">${mark}<div class="text-i">${text}</div></div>`;

/** Chinese has a colon of its own. */
const colon = (...around: string[]) => (/[\u4e00-\u9fff]/.test(around.join('')) ? '：' : ': ');

/** What a word means in the document. */
export const term = (word: string, meaning: string): string =>
  `<p><strong>${word}</strong>${colon(word, meaning)}${meaning}</p>`;

/** Paragraphs under their numbers: 2.1, 2.2 and so on. */
export const clauses = (section: number, ...texts: string[]): string =>
  texts
    .map((text, index) => beside(`<span class="semiBold" style="width: 32px">${section}.${index + 1}</span>`, text))
    .join('');

export const points = (...texts: string[]): string => texts.map((text) => beside('<diot></diot>', text)).join('');

/** Words on a document or an example, set back in grey. */
export const note = (text: string): string =>
  `<margin8></margin8><p style="color: #777777; margin-left: 16px">${text}</p>`;

/** One name and value a line. */
export const details = (...lines: [name: string, value: string][]): string =>
  `<p>${lines.map(([name, value]) => `${name}${colon(name, value)}<span class="semiBold">${value}</span>`).join('<br>')}</p>`;

export const link = (address: string, text = address): string => `<a href="${address}">${text}</a>`;
