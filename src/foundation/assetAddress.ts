import { buildKeys } from './config';

/** The address of a picture that a template names, in a folder of the asset store. */
export const assetAddress = (folder: string, name: string): string =>
  `${buildKeys.ASSET_URL}${folder}/${encodeURIComponent(name)}.png`;
