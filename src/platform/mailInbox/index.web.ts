import { openExternal } from '../openExternal';
import type { OpenMailInbox } from './types';

/** Browsers can only ask for a new mail; the inbox lies behind it. */
export const openMailInbox: OpenMailInbox = () => openExternal('mailto:');
