import { Images } from '../../foundation/theme/Images';

/** The banners for when the service names none. Their words are part of the pictures. */
export const packagedBanners = (language: string) =>
  language === 'vi'
    ? { codes: Images.redeem_code_banner_vi, sharing: Images.BANNER_SHARE_RECEIVE_VN }
    : { codes: Images.redeem_code_banner, sharing: Images.BANNER_SHARE_RECEIVE };
