import type { BlockchainWallet, GeneticFilm } from '../../core/wallet/records';
import { buildKeys } from '../../foundation/config';

/** The certificate, which shows until there is a film. */
export const certificateOf = ({ id_hash = '' }: BlockchainWallet): string =>
  `${buildKeys.WEB_API}/seq-nft/certificates/preview?ref=${encodeURIComponent(id_hash)}`;

export const filmAddress = (film: GeneticFilm | undefined): string | undefined =>
  film?.url?.replace('http://', 'https://') || undefined;

/** In units of `scale`, for a film that is as wide as `width`. */
export const filmHeight = ({ width, height }: GeneticFilm, shownWidth = 335): number =>
  width && height ? (shownWidth * height) / width : 447;
