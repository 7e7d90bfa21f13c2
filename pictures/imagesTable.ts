/*
 * Turns the picture catalogue into the source text of a module with one getter per key. It only
 * returns the text and writes nothing itself.
 */
import { join } from 'node:path';
import { pictures, root } from './catalogue';

export const imagesTablePath = join(root, 'src/foundation/theme/Images.ts');

/** The source of the record through which the client names its pictures. */
export function imagesTable(): string {
  // A picture with two keys gives two getters that require the same file; one without keys gives
  // none.
  const getters = pictures
    .flatMap(({ file, keys }) => keys.map((key) => ({ key, file })))
    .map(
      ({ key, file }) =>
        `  get ${key}(): ImageSourcePropType {\n    return require('../../assets/images/${file}');\n  },\n`,
    );
  return `// Made by \`npm run pictures\` from pictures/catalogue.tsv: change that list, not this file.
import type { ImageSourcePropType } from 'react-native';

/** Every packaged picture by its key. Each is registered only when it is first shown. */
export const Images = {
${getters.join('')}};
`;
}
