/** ".jpg" for "image/jpeg": servers go by a file's name. */
export const endingOf = (type: string): string => `.${type.replace(/^.*\/|\+.*$/g, '').replace('jpeg', 'jpg')}`;
