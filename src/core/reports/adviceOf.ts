import { arrayFormat } from '../../foundation/formats/lists';
import type { ReportVariant } from './records';

/** What to do about a variant, as texts with markup; the service also sends empty ones. */
export const adviceOf = ({ recommendation }: ReportVariant): string[] =>
  arrayFormat(recommendation).filter((text) => typeof text === 'string' && text.trim() !== '');
