import type { ShopService } from '../../core/shop/records';

/** The picture that stands for an item in lists. */
export const pictureOf = ({ images, preview_images }: Partial<ShopService>): string | undefined =>
  images?.[0]?.medium || preview_images?.[0]?.origin;
