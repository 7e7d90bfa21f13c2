import type { Banner, Picture } from './records';

/** In the reader's language, where there is one. */
export function bannerPicture(banner: Banner, language: string): string {
  const inLanguage: Picture[] | undefined = banner[`images_${language}` as 'images_en'];
  return inLanguage?.[0]?.origin || banner.images?.[0]?.origin || '';
}
