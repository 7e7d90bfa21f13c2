import { LinkifyIt } from 'linkify-it';

const finder = new LinkifyIt({ fuzzyLink: true, fuzzyEmail: false }).add('mailto:', null).add('ftp:', null);

/** The web addresses in a text, with their places. */
export const findLinks = (text: string) => finder.match(text) ?? [];
