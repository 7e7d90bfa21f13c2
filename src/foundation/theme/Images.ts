// Made by `npm run pictures` from pictures/catalogue.tsv: change that list, not this file.
import type { ImageSourcePropType } from 'react-native';

/** Every packaged picture by its key. Each is registered only when it is first shown. */
export const Images = {
  // The path has to stay a literal string: the bundler resolves `require` while it builds, so a
  // path put together at run time can't work, and a file that is absent stops the build. Reading
  // the key runs the getter, and taking it out by destructuring does so too. Spreading the table
  // or calling `Object.values` on it would run every getter at once and undo the late
  // registration.
  get BOOT_SPLASH_LOGO(): ImageSourcePropType {
    return require('../../assets/images/common/bootsplash_logo.png');
  },
  // The language list falls back to this flag for every code that is neither `vi` nor `zh-CN`,
  // among them `un`, which stands for no choice yet.
  get IC_FLAG_EN(): ImageSourcePropType {
    return require('../../assets/images/common/ic_flag_en.png');
  },
  // Serves both as the flag in a row and as the icon in a round frame, so a new drawing has to
  // suit both.
  get IC_FLAG_VN(): ImageSourcePropType {
    return require('../../assets/images/common/ic_flag_vn.png');
  },
  // For rows only; the round frame takes the next picture. The file name is in capitals, unlike
  // the two flags above, and a file system that tells case apart needs it exactly so.
  get IC_FLAG_CN(): ImageSourcePropType {
    return require('../../assets/images/common/IC_FLAG_CN.png');
  },
  // Chinese is the one language here with a separate picture for the round frame.
  get IC_FLAG_CN_ROUNDED(): ImageSourcePropType {
    return require('../../assets/images/common/IC_FLAG_CN_ROUNDED.png');
  },
  // Another file of the same name lies in `navbars` and belongs to `IC_BAR_SEARCH`, so replacing
  // this one leaves that one as it was.
  get IC_SEARCH(): ImageSourcePropType {
    return require('../../assets/images/common/ic_search.png');
  },
  // Key and file name share only one word here, so a search for the file name won't lead to the
  // places that use the key.
  get IC_CAUTION(): ImageSourcePropType {
    return require('../../assets/images/common/caution-sign.png');
  },
  get IC_DOWN_CHEVRON(): ImageSourcePropType {
    return require('../../assets/images/common/down-chevron.png');
  },
  // The word order in the file name is turned round against `down-chevron.png`, so neither path
  // can be had from the other by swapping `up` and `down`.
  get IC_UP_CHEVRON(): ImageSourcePropType {
    return require('../../assets/images/common/chevron_up.png');
  },
  get IC_RIGHT_CHEVRON(): ImageSourcePropType {
    return require('../../assets/images/common/right-chevron.png');
  },
  // Not the calendar of the bookings: `IC_CALENDAR_BOOKING` and `IC_BK_CALENDAR` have files of
  // their own in `booking`.
  get IC_CALENDAR(): ImageSourcePropType {
    return require('../../assets/images/common/calendar.png');
  },
  get IC_PIN(): ImageSourcePropType {
    return require('../../assets/images/common/pin.png');
  },
  // The file is named after a messenger, not after a telephone. Keys are case-sensitive, and
  // `ic_phone` in small letters is a different picture, from `advocate`.
  get IC_PHONE(): ImageSourcePropType {
    return require('../../assets/images/common/whatsapp.png');
  },
  get IC_INFO(): ImageSourcePropType {
    return require('../../assets/images/common/info.png');
  },
  get IC_MORE(): ImageSourcePropType {
    return require('../../assets/images/common/more.png');
  },
  // One of five GIFs in the table. On Android, React Native plays a GIF only if the native build
  // includes Fresco's support for it; otherwise it isn't animated.
  get LOADING_GIF(): ImageSourcePropType {
    return require('../../assets/images/common/loading.gif');
  },
  // Separate from `LOADING_GIF` and from `BG_IMG_LOADING`; a new look for waiting means three
  // files, not one.
  get LOADING_SPINNER_GIF(): ImageSourcePropType {
    return require('../../assets/images/common/loading_spinner.gif');
  },
  // Key and file name agree letter by letter, capitals included. The table mixes several ways of
  // writing keys, so a key is best copied, not typed from memory.
  get LeadsEmpty(): ImageSourcePropType {
    return require('../../assets/images/common/LeadsEmpty.png');
  },
  get logo_tessaron(): ImageSourcePropType {
    return require('../../assets/images/common/logo_tessaron.png');
  },
  get logo_momo(): ImageSourcePropType {
    return require('../../assets/images/common/logo_momo.png');
  },
  get logo_vnpay(): ImageSourcePropType {
    return require('../../assets/images/common/logo_vnpay.png');
  },
  // `ic_card_atm` is a second key with a similar name, whose file lies in `booking`.
  get logo_atm(): ImageSourcePropType {
    return require('../../assets/images/common/logo_atm.png');
  },
  get logo_mastercard(): ImageSourcePropType {
    return require('../../assets/images/common/logo_mastercard.png');
  },
  get logo_transfer(): ImageSourcePropType {
    return require('../../assets/images/common/logo_transfer.png');
  },
  get logo_zalopay(): ImageSourcePropType {
    return require('../../assets/images/common/logo_zalopay.png');
  },
  // The file is written in camel case, while the key has underscores, so the path can't be derived
  // from the key.
  get logo_sale_noti(): ImageSourcePropType {
    return require('../../assets/images/common/logoSaleNoti.png');
  },
  // This and the next three keys speak of an account but have their files in `common`. The folder
  // `account` holds `IC_ARROW`, `IC_CAMERA`, `IC_CLOSE`, `IC_LOCK` and `IC_USER`.
  get ic_account_name(): ImageSourcePropType {
    return require('../../assets/images/common/ic_account_name.png');
  },
  get ic_account_phone(): ImageSourcePropType {
    return require('../../assets/images/common/ic_account_phone.png');
  },
  get ic_account_address(): ImageSourcePropType {
    return require('../../assets/images/common/ic_account_address.png');
  },
  get ic_account_email(): ImageSourcePropType {
    return require('../../assets/images/common/ic_account_email.png');
  },
  // Three folders have a file of this name: `common` for this key, `report` for `IC_RGHT_ACCOUNT`
  // and `tracking` for `ic_right_arrow_3`. Only the folder in the path tells them apart.
  get ic_right_arrow(): ImageSourcePropType {
    return require('../../assets/images/common/ic_right_arrow.png');
  },
  // `IC_CLOSE` differs from this key by its capitals alone and shows the file of the same name
  // from `account`. Mixing them up compiles without an error, as both exist.
  get ic_close(): ImageSourcePropType {
    return require('../../assets/images/common/ic_close.png');
  },
  get IC_NO_TRANSACTION(): ImageSourcePropType {
    return require('../../assets/images/common/no_transaction.png');
  },
  get REFERRAL_CODE_BANNER(): ImageSourcePropType {
    return require('../../assets/images/common/ReferralCodeBanner.png');
  },
  // The ending `-11` is part of the file name and has to be repeated in the path.
  get IC_NO_VOUCHER(): ImageSourcePropType {
    return require('../../assets/images/common/VoucherEmpty-11.png');
  },
  // Four keys by their names stand for adding: this one, `ic_plus_white`, `rounded_add_icon` and
  // `IC_ADD`. Each has its own file.
  get IC_PLUS(): ImageSourcePropType {
    return require('../../assets/images/common/plus.png');
  },
  get IC_PAYMENT(): ImageSourcePropType {
    return require('../../assets/images/common/ic_payment.png');
  },
  get GIFTBOX(): ImageSourcePropType {
    return require('../../assets/images/common/giftbox.png');
  },
  get booking_success(): ImageSourcePropType {
    return require('../../assets/images/common/booking_success.png');
  },
  // The colour is fixed in the file, which is why a white twin follows. `IC_ARROW_LEFT_NAV`,
  // `IC_LEFT_ARROW` and `ic_left_arrow` are further files, from `navbars` and `tracking`.
  get IC_ARROW_LEFT(): ImageSourcePropType {
    return require('../../assets/images/common/IC_ARROW_LEFT.png');
  },
  // Meant by its name for dark ground; on a white one a white arrow can't be seen.
  get IC_ARROW_LEFT_WHITE(): ImageSourcePropType {
    return require('../../assets/images/common/IC_ARROW_LEFT_WHITE.png');
  },
  // Only the path connects this key with `menu.png`; a search for "menu list" among the files
  // finds nothing.
  get IC_MENU_LIST(): ImageSourcePropType {
    return require('../../assets/images/common/menu.png');
  },
  get ic_delete(): ImageSourcePropType {
    return require('../../assets/images/common/ic_delete.png');
  },
  // The file speaks of a lead, the key of something else. Whoever replaces `Lead-Delete.png`
  // changes what this key shows, and `ic_delete` stays as it is.
  get ic_delete_oder(): ImageSourcePropType {
    return require('../../assets/images/common/Lead-Delete.png');
  },
  get IC_CREATE_SUCCESSFUL(): ImageSourcePropType {
    return require('../../assets/images/common/IC_CREATE_SUCCESSFUL.png');
  },
  get ic_correct(): ImageSourcePropType {
    return require('../../assets/images/common/ic_correct.png');
  },
  // The white plus needs a coloured ground, as the white arrow does.
  get ic_plus_white(): ImageSourcePropType {
    return require('../../assets/images/common/ic_plus_white.png');
  },
  get home_page_bg(): ImageSourcePropType {
    return require('../../assets/images/common/home_page_bg.png');
  },
  // One letter separates this key from the next, and both compile wherever either is meant.
  get chart_graph_axis(): ImageSourcePropType {
    return require('../../assets/images/common/chart_graph_axis.png');
  },
  // Has a file of its own; it isn't the picture above turned or mirrored in code.
  get chart_graph_axisx(): ImageSourcePropType {
    return require('../../assets/images/common/chart_graph_axisx.png');
  },
  get shopfor_background(): ImageSourcePropType {
    return require('../../assets/images/common/shopfor_background.png');
  },
  get rounded_add_icon(): ImageSourcePropType {
    return require('../../assets/images/common/rounded_add_icon.png');
  },
  // Not the same file as `logo_voz`: this one is written with a hyphen, and both are packaged. A
  // change of the logo has to reach both.
  get voz_logo(): ImageSourcePropType {
    return require('../../assets/images/common/voz-logo.png');
  },
  get icon_question_mark(): ImageSourcePropType {
    return require('../../assets/images/common/icon_question_mark.png');
  },
  get icon_table(): ImageSourcePropType {
    return require('../../assets/images/common/icon_table.png');
  },
  get icon_request_pdf(): ImageSourcePropType {
    return require('../../assets/images/common/icon_request_pdf.png');
  },
  get installment_payment(): ImageSourcePropType {
    return require('../../assets/images/common/installment_payment.png');
  },
  get logo_vietcombank(): ImageSourcePropType {
    return require('../../assets/images/common/logo_vietcombank.png');
  },
  // The twin of `voz_logo`, under a file name with an underscore.
  get logo_voz(): ImageSourcePropType {
    return require('../../assets/images/common/logo_voz.png');
  },
  get logo_rivoruv(): ImageSourcePropType {
    return require('../../assets/images/common/logo_rivoruv.png');
  },
  get logo_msb(): ImageSourcePropType {
    return require('../../assets/images/common/logo_msb.png');
  },
  get noti_icon(): ImageSourcePropType {
    return require('../../assets/images/common/noti_icon.png');
  },
  // `icon_call_close` lies beside it in `common`, whereas the pictures `gene_logo`,
  // `speaker_shadow` and `icon_select` come from the folder `call`.
  get icon_call(): ImageSourcePropType {
    return require('../../assets/images/common/icon_call.png');
  },
  get logo_abb(): ImageSourcePropType {
    return require('../../assets/images/common/logo_abb.png');
  },
  // The getter doesn't look at the language in use. The caller has to choose between this key and
  // the one ending in `_en`, and to choose again when the language changes.
  get tessaron_oa_zalo(): ImageSourcePropType {
    return require('../../assets/images/common/tessaron_oa_zalo.png');
  },
  // The English twin; here the key without an ending isn't the English one, unlike
  // `redeem_code_banner`.
  get tessaron_oa_zalo_en(): ImageSourcePropType {
    return require('../../assets/images/common/tessaron_oa_zalo_en.png');
  },
  get logo_acb(): ImageSourcePropType {
    return require('../../assets/images/common/logo_acb.png');
  },
  get icon_zalo(): ImageSourcePropType {
    return require('../../assets/images/common/icon_zalo.png');
  },
  get icon_call_close(): ImageSourcePropType {
    return require('../../assets/images/common/icon_call_close.png');
  },
  // From here on the path leaves `common`. The folder is part of a picture's identity, because
  // several file names occur in more than one folder.
  get IC_ARROW(): ImageSourcePropType {
    return require('../../assets/images/account/ic_arrow.png');
  },
  get IC_CAMERA(): ImageSourcePropType {
    return require('../../assets/images/account/ic_camera.png');
  },
  get IC_CLOSE(): ImageSourcePropType {
    return require('../../assets/images/account/ic_close.png');
  },
  // Three locks exist: this one, `IC_LOCKED` from a file of the same name in `genetic`, and
  // `IC_LOCK_CHART` in `charts`.
  get IC_LOCK(): ImageSourcePropType {
    return require('../../assets/images/account/ic_lock.png');
  },
  // `IC_AVT_USER` shows another file that is also called `ic_user.png`, from `homes`.
  get IC_USER(): ImageSourcePropType {
    return require('../../assets/images/account/ic_user.png');
  },
  // The file is `icon_close.png`, and the next key's file is `ic_close_2.png`: the prefix changes
  // as well as the number.
  get IC_BTN_CLOSE(): ImageSourcePropType {
    return require('../../assets/images/buttons/icon_close.png');
  },
  get IC_BTN_CLOSE_2(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_close_2.png');
  },
  // `IC_CLIPBOARD_REFERRAL` has its own file in `referral` and doesn't follow a change made here.
  get IC_CLIPBOARD(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_clipboard.png');
  },
  // `IC_SHARE` without the number is a different picture, kept in `navbars`.
  get IC_SHARE_2(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_share_2.png');
  },
  get IC_EDIT(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_edit.png');
  },
  // The `_2` stands in the key only. The files of this key and the next have the same names as
  // those of `IC_CHECK` and `IC_CHECKED` in `profile`, so a box that switches between two pictures
  // should take both from one pair.
  get IC_CHECK_2(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_check.png');
  },
  get IC_CHECKED_2(): ImageSourcePropType {
    return require('../../assets/images/buttons/ic_checked.png');
  },
  // By their names, more than ten keys of this table stand for something that points right. They
  // lie in different folders, and none of them is an alias of another.
  get BT_ARROW_RIGHT(): ImageSourcePropType {
    return require('../../assets/images/buttons/bt_arrow_right.png');
  },
  get IC_AVT_USER(): ImageSourcePropType {
    return require('../../assets/images/homes/ic_user.png');
  },
  // This file and the next two are written in capitals, in the same folder as `ic_user.png` in
  // small letters. A wrong case may pass on a Mac and fail on a Linux build machine.
  get IC_FAQS(): ImageSourcePropType {
    return require('../../assets/images/homes/IC_FAQS.png');
  },
  get IC_SALIVA_KIT(): ImageSourcePropType {
    return require('../../assets/images/homes/IC_SALIVA_KIT.png');
  },
  get IC_SAMPLE_REPORT(): ImageSourcePropType {
    return require('../../assets/images/homes/IC_SAMPLE_REPORT.png');
  },
  get FLASH_BG(): ImageSourcePropType {
    return require('../../assets/images/logins/flash_im_bg.png');
  },
  // The file name ties the arrow to the choice of a language, the key doesn't; a change made for
  // one use shows in every other.
  get IC_DOWN(): ImageSourcePropType {
    return require('../../assets/images/logins/ic_language_down.png');
  },
  get IC_SHARE(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_share.png');
  },
  // `ic_left_arrow` in small letters is a different key, with a file in `tracking`.
  get IC_LEFT_ARROW(): ImageSourcePropType {
    return require('../../assets/images/navbars/left-arrow.png');
  },
  // Has the same file name as `IC_SEARCH`, in another folder, and is not the same as the next key
  // either.
  get IC_BAR_SEARCH(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_search.png');
  },
  get IC_SEARCH_NAVBAR(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_search_nav.png');
  },
  get IC_ARROW_LEFT_NAV(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_arrow_left_nav.png');
  },
  // This key and the next have to change together if a list shows its order by them, as neither is
  // turned round in code.
  get IC_SORT_DESCENDING(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_sort_descending.png');
  },
  get IC_SORT_ASCENDING(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_sort_ascending.png');
  },
  // The file lacks the prefix of the key, unlike its neighbours in `navbars`.
  get ic_create_lead(): ImageSourcePropType {
    return require('../../assets/images/navbars/create_lead.png');
  },
  get IC_GIFT_NAVBAR(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_gift_navbar.png');
  },
  get IC_BACK_CIRCLE(): ImageSourcePropType {
    return require('../../assets/images/navbars/ic_back_circle.png');
  },
  get ic_filter_lead(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_filter_lead.png');
  },
  // Four keys in a row give one picture for each outcome of an order: cancelled, done, failed and
  // pending. There is no default among them, so a further outcome needs a picture or a choice by
  // the caller.
  get ic_cancel_order(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_cancel_order.png');
  },
  get ic_done_order(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_done_order.png');
  },
  get ic_failed_order(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_failed_order.png');
  },
  get ic_pending_order(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_pending_order.png');
  },
  // Only the two lists named here have a picture for being empty, and there is none for cancelled
  // or failed orders.
  get ORDER_PENDING_EMPTY(): ImageSourcePropType {
    return require('../../assets/images/advocate/order_pending_empty.png');
  },
  get ORDER_COMPLETED_EMPTY(): ImageSourcePropType {
    return require('../../assets/images/advocate/order_completed_empty.png');
  },
  get icon_export(): ImageSourcePropType {
    return require('../../assets/images/advocate/icon_export.png');
  },
  // The counterpart of `IC_PHONE` in capitals, with the file `call.png`. The compiler accepts
  // either key, so a slip in case shows up only on the screen.
  get ic_phone(): ImageSourcePropType {
    return require('../../assets/images/advocate/call.png');
  },
  // The first of five steps that each have two pictures. The second has the same key with
  // `_select` at its end, and the file names follow the same rule.
  get ic_status_collection_us(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_collection_us.png');
  },
  get ic_status_consultation(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_consultation.png');
  },
  get ic_status_report_issued(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_report_issued.png');
  },
  get ic_status_sample_collect(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_sample_collect.png');
  },
  get ic_status_send_user(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_send_user.png');
  },
  // The chosen twins keep the order of the five above. A sixth step would need an entry in both
  // groups, or it would have nothing to show when it is chosen.
  get ic_status_collection_us_select(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_collection_us_select.png');
  },
  get ic_status_consultation_select(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_consultation_select.png');
  },
  get ic_status_report_issued_select(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_report_issued_select.png');
  },
  get ic_status_sample_collect_select(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_sample_collect_select.png');
  },
  get ic_status_send_user_select(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_status_send_user_select.png');
  },
  // The "no" of the key is absent from the file name `bg_lead_found.png`, so the file alone would
  // suggest the opposite case.
  get bg_no_lead_found(): ImageSourcePropType {
    return require('../../assets/images/advocate/bg_lead_found.png');
  },
  get bg_process_service(): ImageSourcePropType {
    return require('../../assets/images/advocate/bg_process_service.png');
  },
  get ic_report_issuance(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_report_issuance.png');
  },
  get ic_customer_receive(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_customer_receive.png');
  },
  get ic_collection_tessaron(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_collection_tessaron.png');
  },
  // Not to be confused with `ic_status_collection_us`, which has a chosen twin; this one has none.
  get ic_collection_us(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_collection_us.png');
  },
  get ic_customer_consult(): ImageSourcePropType {
    return require('../../assets/images/advocate/ic_customer_consult.png');
  },
  get org_logo(): ImageSourcePropType {
    return require('../../assets/images/advocate/org_logo.png');
  },
  // The file has a hyphen where the key has an underscore, and both share the spelling with one
  // `s`.
  get asign_lead(): ImageSourcePropType {
    return require('../../assets/images/advocate/asign-lead.png');
  },
  get cycle_icon(): ImageSourcePropType {
    return require('../../assets/images/advocate/cycle_icon.png');
  },
  get quick_lookup_icon(): ImageSourcePropType {
    return require('../../assets/images/advocate/quick_lookup_icon.png');
  },
  // The funnel has four levels with two pictures each. Here the ending `_disable` marks the
  // special state, and the plain key further down is the ordinary one.
  get funnel_r1_disable(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r1_disable.png');
  },
  get funnel_r2_disable(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r2_disable.png');
  },
  get funnel_r3_disable(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r3_disable.png');
  },
  get funnel_r4_disable(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r4_disable.png');
  },
  // Key and file name are the same for all eight funnel pictures, so the level `r1` to `r4` can be
  // matched without a list.
  get funnel_r1(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r1.png');
  },
  get funnel_r2(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r2.png');
  },
  get funnel_r3(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r3.png');
  },
  get funnel_r4(): ImageSourcePropType {
    return require('../../assets/images/funnel_chart/funnel_r4.png');
  },
  get IC_CART_NAV(): ImageSourcePropType {
    return require('../../assets/images/cart/ic_cart_nav.png');
  },
  get ICON_TRASH(): ImageSourcePropType {
    return require('../../assets/images/cart/icon_trash.png');
  },
  // A GIF, so it needs the same native support on Android as the loading pictures do.
  get DONE_GIF(): ImageSourcePropType {
    return require('../../assets/images/profile/done.gif');
  },
  get IC_ADD(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_add.png');
  },
  // Shares its file name with `IC_CHECK_2`, whose file lies in `buttons`.
  get IC_CHECK(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_check.png');
  },
  get IC_CHECKED(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_checked.png');
  },
  // `IC_HOURGLASS_BOOKING` is a separate picture in `booking`.
  get IC_SAND_WATCH(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_sand_watches.png');
  },
  get IC_TUBE(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_tube.png');
  },
  get SCAN_BARCODE_GIF(): ImageSourcePropType {
    return require('../../assets/images/profile/scan_barcode.gif');
  },
  get IC_NO_PROFILE(): ImageSourcePropType {
    return require('../../assets/images/profile/ic_no_profile.png');
  },
  // Three boxes exist: for adults, for children and one without an age. The getter makes no
  // choice, so the caller has to know the age group.
  get saliva_adult_box(): ImageSourcePropType {
    return require('../../assets/images/profile/saliva_adult_box.png');
  },
  get saliva_box(): ImageSourcePropType {
    return require('../../assets/images/profile/saliva_box.png');
  },
  get saliva_kid_box(): ImageSourcePropType {
    return require('../../assets/images/profile/saliva_kid_box.png');
  },
  // The file name limits it to registration, the key doesn't. `ic_done_order` and
  // `ICON_STATUS_DONE` are other files.
  get IC_DONE(): ImageSourcePropType {
    return require('../../assets/images/register/ic_register_done.png');
  },
  get IC_AVERAGE(): ImageSourcePropType {
    return require('../../assets/images/report/ic_average.png');
  },
  get IC_DANGEROUS(): ImageSourcePropType {
    return require('../../assets/images/report/ic_dangerous.png');
  },
  get IC_SEE_WHAT_INSIDE(): ImageSourcePropType {
    return require('../../assets/images/report/ic_see_what_inside.png');
  },
  // Written as one word in the key and as two in the file name.
  get IC_DROPDOWN(): ImageSourcePropType {
    return require('../../assets/images/report/ic_drop_down.png');
  },
  get IC_GIRL(): ImageSourcePropType {
    return require('../../assets/images/report/ic_girl.png');
  },
  get IC_MAN(): ImageSourcePropType {
    return require('../../assets/images/report/ic_man.png');
  },
  get IC_POPULATION(): ImageSourcePropType {
    return require('../../assets/images/report/ic_population.png');
  },
  // The key names an account, yet the file lies in `report`, under a name that two other folders
  // use as well.
  get IC_RGHT_ACCOUNT(): ImageSourcePropType {
    return require('../../assets/images/report/ic_right_arrow.png');
  },
  // Key and file name are spelled differently, so a search for one doesn't find the other; both
  // have to stay as they are unless every use changes with them.
  get IC_TEST_BENEFICAIAL(): ImageSourcePropType {
    return require('../../assets/images/report/ic_test_beneficial.png');
  },
  get IC_TEST_HARMFUL(): ImageSourcePropType {
    return require('../../assets/images/report/ic_test_harmful.png');
  },
  // The harmful, normal and risk pictures follow the same rule: key in capitals, file in small
  // letters.
  get IC_TEST_NORMAL(): ImageSourcePropType {
    return require('../../assets/images/report/ic_test_normal.png');
  },
  get IC_TEST_RISK(): ImageSourcePropType {
    return require('../../assets/images/report/ic_test_risk.png');
  },
  // A real picture for a result of that name, not an absent value: reading this key never gives
  // `undefined`.
  get IC_UNDEFINED(): ImageSourcePropType {
    return require('../../assets/images/report/ic_undefined.png');
  },
  // The four bubbles differ by the side that their name gives, each with a file of its own. The
  // files lack the prefix `ic_` that the keys have.
  get IC_BUBBLE_DOWN(): ImageSourcePropType {
    return require('../../assets/images/report/bubble_down.png');
  },
  get IC_BUBBLE_LEFT(): ImageSourcePropType {
    return require('../../assets/images/report/bubble_left.png');
  },
  get IC_BUBBLE_RIGHT(): ImageSourcePropType {
    return require('../../assets/images/report/bubble_right.png');
  },
  get IC_BUBBLE_UP(): ImageSourcePropType {
    return require('../../assets/images/report/bubble_up.png');
  },
  // The two halves are separate files, so a chart put together from them needs both keys.
  get IC_CHART_LEFT(): ImageSourcePropType {
    return require('../../assets/images/report/chart_left.png');
  },
  get IC_CHART_RIGHT(): ImageSourcePropType {
    return require('../../assets/images/report/chart_right.png');
  },
  // The words are drawn into separate pictures for English and Vietnamese, as the endings tell.
  // There is no Chinese version, so a caller has to decide which of the two is shown then.
  get F_ENDURANCE_EN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_endurance_en.png');
  },
  get F_EQUAL_EN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_equal_en.png');
  },
  get F_POWER_EN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_power_en.png');
  },
  // The Vietnamese ones repeat the three above, with `VN` in the key and `vn` in the file.
  // Elsewhere in this table the same language is written `vi`.
  get F_ENDURANCE_VN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_endurance_vn.png');
  },
  get F_EQUAL_VN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_equal_vn.png');
  },
  get F_POWER_VN(): ImageSourcePropType {
    return require('../../assets/images/report/fitness_power_vn.png');
  },
  get IC_UP_ARROW(): ImageSourcePropType {
    return require('../../assets/images/report/up_arrow.png');
  },
  // The number belongs to the file name and has to be copied with it.
  get IC_NOUN_REPORT(): ImageSourcePropType {
    return require('../../assets/images/report/noun_report_2120987.png');
  },
  // Mixed case in both names: `BreastMale.png` has neither the prefix nor the underscores of its
  // key.
  get IC_Breast_Male(): ImageSourcePropType {
    return require('../../assets/images/report/BreastMale.png');
  },
  // The file is written without the underscore that the key has.
  get btn_Right(): ImageSourcePropType {
    return require('../../assets/images/report/btnRight.png');
  },
  get ic_covid(): ImageSourcePropType {
    return require('../../assets/images/report/ic_covid.png');
  },
  get ic_protect(): ImageSourcePropType {
    return require('../../assets/images/report/ic_protect.png');
  },
  get ic_mask(): ImageSourcePropType {
    return require('../../assets/images/report/ic_mask.png');
  },
  get ic_animals(): ImageSourcePropType {
    return require('../../assets/images/report/ic_animals.png');
  },
  get ic_travel(): ImageSourcePropType {
    return require('../../assets/images/report/ic_travel.png');
  },
  get ic_ards(): ImageSourcePropType {
    return require('../../assets/images/report/ic_ards.png');
  },
  get PDF_REQUEST_SUCCESSFUL(): ImageSourcePropType {
    return require('../../assets/images/report/pdf_request_successful.png');
  },
  // This tab has no active twin, unlike discoveries, highlights and traits. Code that looks for
  // one by a changed key would get `undefined`.
  get ic_advices_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_advices_tab.png');
  },
  get ic_discoveries_active_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_discoveries_active_tab.png');
  },
  get ic_discoveries_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_discoveries_tab.png');
  },
  // Singular here, plural in its active twin below. Putting `_active` into this key therefore
  // doesn't give the other one, though it does for discoveries and traits.
  get ic_highlight_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_highlight_tab.png');
  },
  get ic_highlights_active_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_highlights_active_tab.png');
  },
  // The active picture comes first here and for discoveries, but second for highlights; the order
  // in the table says nothing about the state.
  get ic_traits_active_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_traits_active_tab.png');
  },
  get ic_traits_tab(): ImageSourcePropType {
    return require('../../assets/images/report/ic_traits_tab.png');
  },
  get trait_background(): ImageSourcePropType {
    return require('../../assets/images/report/trait_background.png');
  },
  // `icon_protective` has the same words the other way round and is a different file, from
  // `cancer_report`.
  get protective_icon(): ImageSourcePropType {
    return require('../../assets/images/report/protective_icon.png');
  },
  get harmful_icon(): ImageSourcePropType {
    return require('../../assets/images/report/harmful_icon.png');
  },
  // Likewise separate from `icon_pathogenic_canner` in `cancer_report`.
  get pathogenic_icon(): ImageSourcePropType {
    return require('../../assets/images/report/pathogenic_icon.png');
  },
  get Mammo_Illustration_Risk(): ImageSourcePropType {
    return require('../../assets/images/report/Mammo_Illustration_Risk.png');
  },
  get Mammo_Illustration_M(): ImageSourcePropType {
    return require('../../assets/images/report/Mammo_Illustration_M.png');
  },
  // Begins with `TMammo`, while the two before it begin with `Mammo`. The symptom pictures with
  // the same beginning lie in `cancer_report`.
  get TMammo_Illustration_WCIDM(): ImageSourcePropType {
    return require('../../assets/images/report/TMammo_Illustration_WCIDM.png');
  },
  get logo_nestling_plus(): ImageSourcePropType {
    return require('../../assets/images/report/logo_nestling_plus.png');
  },
  get ic_should_avoid(): ImageSourcePropType {
    return require('../../assets/images/report/ic_should_avoid.png');
  },
  get ic_should_do(): ImageSourcePropType {
    return require('../../assets/images/report/ic_should_do.png');
  },
  // The file name has a hyphen, as `right-chevron.png` has, but the folder is `dashboard`.
  get IC_RIGHT_ARROW_DB(): ImageSourcePropType {
    return require('../../assets/images/dashboard/right-arrow.png');
  },
  // The only entry from `tabbar`; the pictures of the six tabs below come from `bottomtab`.
  get IC_TAB_USER_ADVOCATE(): ImageSourcePropType {
    return require('../../assets/images/tabbar/ic_user_advocate.png');
  },
  // A GIF too, though the key doesn't say so.
  get BG_IMG_LOADING(): ImageSourcePropType {
    return require('../../assets/images/news/bg_loading_image.gif');
  },
  // The file name tells of a load that failed, the key only of an absent picture. One drawing thus
  // has to suit both readings.
  get BG_IMG_NO(): ImageSourcePropType {
    return require('../../assets/images/news/bg_loaded_fail.png');
  },
  get IC_DOWN_ARROW(): ImageSourcePropType {
    return require('../../assets/images/pti/ic_down_arrow.png');
  },
  // Six tabs have a pair each. In this group the resting picture has the longer file name, ending
  // in `_unactive`.
  get IC_TAB_HOME_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_home_unactive.png');
  },
  get IC_TAB_SHOP_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_shop_unactive.png');
  },
  get IC_TAB_PROFILE_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_profile_unactive.png');
  },
  get IC_TAB_FEEDS_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_feeds_unactive.png');
  },
  get IC_TAB_ACCOUNT_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_account_unactive.png');
  },
  get IC_TAB_DASHBOARD_UN_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_dashboard_unactive.png');
  },
  // The active file has no ending at all: `ic_tab_home.png` against `ic_tab_home_unactive.png`.
  // Its key does have one, so key and file follow different rules.
  get IC_TAB_HOME_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_home.png');
  },
  get IC_TAB_SHOP_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_shop.png');
  },
  get IC_TAB_PROFILE_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_profile.png');
  },
  get IC_TAB_FEEDS_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_feeds.png');
  },
  get IC_TAB_ACCOUNT_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_account.png');
  },
  get IC_TAB_DASHBOARD_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/bottomtab/ic_tab_dashboard.png');
  },
  get IC_LOCK_CHART(): ImageSourcePropType {
    return require('../../assets/images/charts/ic_lock_chart.png');
  },
  get ic_left_arrow(): ImageSourcePropType {
    return require('../../assets/images/tracking/ic_left_arrow.png');
  },
  // The `_3` is found in the key only. It keeps the key apart from `ic_right_arrow`, whose file
  // has the same name in `common`.
  get ic_right_arrow_3(): ImageSourcePropType {
    return require('../../assets/images/tracking/ic_right_arrow.png');
  },
  // The file name shares only the word "male" and a number with its key, so the path is the one
  // place that connects them.
  get TRACKING_THUMP_MALE_1(): ImageSourcePropType {
    return require('../../assets/images/tracking/E2EPano-Male-01.png');
  },
  get CREATE_PROFILE_HOME_1(): ImageSourcePropType {
    return require('../../assets/images/tracking/create_profile_1.png');
  },
  get CREATE_PROFILE_HOME_2(): ImageSourcePropType {
    return require('../../assets/images/tracking/create_profile_2.png');
  },
  // Up and down are two files, not one picture that is turned. `IC_COLLAPSE_DOWN_TXT` is a third,
  // without an upward twin.
  get IC_COLLAPSE_UP(): ImageSourcePropType {
    return require('../../assets/images/tracking/ic_collapse_up.png');
  },
  get IC_COLLAPSE_DOWN(): ImageSourcePropType {
    return require('../../assets/images/tracking/ic_collapse_down.png');
  },
  get IC_TRACKING_FAIL(): ImageSourcePropType {
    return require('../../assets/images/tracking/ic_tracking_fail.png');
  },
  get BG_VOUCHER_CODE(): ImageSourcePropType {
    return require('../../assets/images/voucher/bg_voucher_code.png');
  },
  get IC_GIFT(): ImageSourcePropType {
    return require('../../assets/images/voucher/ic_gift.png');
  },
  // Four keys have nearly this name: `GIFT_RECEIVED`, `gift_received_background` and
  // `BG_GIFT_RECEIVED_REF` besides this one. Each shows a different file.
  get BG_GIFT_RECEIVED(): ImageSourcePropType {
    return require('../../assets/images/voucher/bg_gift_received.png');
  },
  get BG_GIFT_INFO(): ImageSourcePropType {
    return require('../../assets/images/voucher/bg_gift_info.png');
  },
  get share_and_receive_banner(): ImageSourcePropType {
    return require('../../assets/images/voucher/share_and_receive_banner.png');
  },
  // The English version, as the file name shows; its key has no language in it. The Vietnamese one
  // has the ending `_vi` in both names.
  get redeem_code_banner(): ImageSourcePropType {
    return require('../../assets/images/voucher/redeem_code_banner_en.png');
  },
  get redeem_code_banner_vi(): ImageSourcePropType {
    return require('../../assets/images/voucher/redeem_code_banner_vi.png');
  },
  // `REFERRAL_BANNER_SHARE_RECEIVE` has a file of the same name in `referral`. Only this one has a
  // Vietnamese twin.
  get BANNER_SHARE_RECEIVE(): ImageSourcePropType {
    return require('../../assets/images/voucher/banner_share_receive.png');
  },
  // Ends in `VN`, where the banner above it ends in `vi`, so one rule for building the key from
  // the language code would miss one of them.
  get BANNER_SHARE_RECEIVE_VN(): ImageSourcePropType {
    return require('../../assets/images/voucher/banner_share_receive_vn.png');
  },
  get BG_VOUCHER(): ImageSourcePropType {
    return require('../../assets/images/voucher/voucher_background.png');
  },
  // A picture, as against `BG_GIFT_RECEIVED` and `gift_received_background`, whose names mark them
  // as grounds.
  get GIFT_RECEIVED(): ImageSourcePropType {
    return require('../../assets/images/voucher/gift_received.png');
  },
  get new_voucher(): ImageSourcePropType {
    return require('../../assets/images/voucher/new_voucher.png');
  },
  get gift_received_background(): ImageSourcePropType {
    return require('../../assets/images/voucher/gift_received_background.png');
  },
  get icon_voucher_include(): ImageSourcePropType {
    return require('../../assets/images/voucher/icon_voucher_include.png');
  },
  // Both languages have an ending here, so a look-up without one finds nothing. Chinese has no
  // banner of its own.
  get banner_birthday_en(): ImageSourcePropType {
    return require('../../assets/images/voucher/banner_birthday_en.png');
  },
  get banner_birthday_vi(): ImageSourcePropType {
    return require('../../assets/images/voucher/banner_birthday_vi.png');
  },
  get IC_NOTIFY_MARK_READ(): ImageSourcePropType {
    return require('../../assets/images/notification/ic_notify_mark_as_read.png');
  },
  get IC_NOTIFY_EMPTY(): ImageSourcePropType {
    return require('../../assets/images/notification/ic_notify_empty.png');
  },
  get IC_NOTIFY_GENERAL(): ImageSourcePropType {
    return require('../../assets/images/notification/ic_notify_general.png');
  },
  // The file is plain `ic_calendar.png`; the next key but a few, `IC_BK_CALENDAR`, has
  // `ic_bk_calendar.png` in the same folder.
  get IC_CALENDAR_BOOKING(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_calendar.png');
  },
  get IC_HOURGLASS_BOOKING(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_hourglass.png');
  },
  get IC_SESSIONS_BOOKING(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_sessions.png');
  },
  get BANNER_FAMILY_BOOKING(): ImageSourcePropType {
    return require('../../assets/images/booking/banner_family_booking.png');
  },
  // Key and file share one spelling, which differs from the usual word; typing the usual one gives
  // a compile error.
  get MULTIPE_BOOKING_AVAILABLE(): ImageSourcePropType {
    return require('../../assets/images/booking/multipe_booking_available.png');
  },
  get SINGLE_BOOKING_AVAILABLE(): ImageSourcePropType {
    return require('../../assets/images/booking/single_booking_available.png');
  },
  get ic_card_atm(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_card_atm.png');
  },
  get IC_BK_CALENDAR(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_bk_calendar.png');
  },
  get IC_BK_PROFILE(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_bk_profile.png');
  },
  get IC_BK_PHONE(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_bk_phone.png');
  },
  // The next key returns the very same file. Replacing `ic_bk_meet.png` changes both, and the
  // picture is packaged once.
  get IC_BK_MEET(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_bk_meet.png');
  },
  // A second name for the picture above. To give this key a look of its own, it needs a new file
  // and a new path in the list.
  get IC_GG_MEET(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_bk_meet.png');
  },
  get bg_qna_section(): ImageSourcePropType {
    return require('../../assets/images/booking/bg_qna_section.png');
  },
  get ic_indepth_section(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_indepth_section.png');
  },
  get ic_qna_section(): ImageSourcePropType {
    return require('../../assets/images/booking/ic_qna_section.png');
  },
  // `logo_gene_bg` is another file, in `genewallet`.
  get gene_logo(): ImageSourcePropType {
    return require('../../assets/images/call/gene_logo.png');
  },
  get speaker_shadow(): ImageSourcePropType {
    return require('../../assets/images/call/speaker_shadow.png');
  },
  get icon_select(): ImageSourcePropType {
    return require('../../assets/images/call/icon_select.png');
  },
  get ONBOARDING_SURVEY(): ImageSourcePropType {
    return require('../../assets/images/onboarding/onboarding_survey.png');
  },
  get ONBOARDING_DEFAULT(): ImageSourcePropType {
    return require('../../assets/images/onboarding/onboarding_default.png');
  },
  // The arrow with `_BOTTOM` below is a separate file, not this one moved by a style.
  get ONBOARDING_ARROW_RIGHT(): ImageSourcePropType {
    return require('../../assets/images/onboarding/onboarding_arrow_right.png');
  },
  get ONBOARDING_ARROW_RIGHT_BOTTOM(): ImageSourcePropType {
    return require('../../assets/images/onboarding/onboarding_arrow_right_bottom.png');
  },
  // The file is called only `copy.png`; the folder `genetic` is what says where it belongs.
  get COPY_ICON(): ImageSourcePropType {
    return require('../../assets/images/genetic/copy.png');
  },
  get IC_ARROW_RIGHT_GENETIC(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_arrow_right.png');
  },
  get IC_REPORT_CHECKING(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_report_checking.png');
  },
  // Here both states have an ending in key and file: `_active` and `_unactive`. The keys say
  // `UNACTIVE` in one piece, whereas those of the bottom tabs say `UN_ACTIVE`.
  get IC_TAB_GENETIC_DATA_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_tab_genetic_data_active.png');
  },
  get IC_TAB_GENETIC_DATA_UNACTIVE(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_tab_genetic_data_unactive.png');
  },
  get IC_TAB_REPORTS_ACTIVE(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_tab_reports_active.png');
  },
  get IC_TAB_REPORTS_UNACTIVE(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_tab_reports_unactive.png');
  },
  // The key says locked, the file `ic_lock.png`, a name that `account` has as well.
  get IC_LOCKED(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_lock.png');
  },
  get IC_RISK_ARROW_UP(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_risk_arrow_up.png');
  },
  get IC_ARROW_RIGHT_VARIANT(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_arrow_right_variant.png');
  },
  get IC_COLLAPSE_DOWN_TXT(): ImageSourcePropType {
    return require('../../assets/images/genetic/ic_collapse_down_txt.png');
  },
  // The beginning `REFERRAL_` keeps this key apart from the one for the file of the same name in
  // `voucher`. Two keys alike in one object literal would be a compile error.
  get REFERRAL_BANNER_SHARE_RECEIVE(): ImageSourcePropType {
    return require('../../assets/images/referral/banner_share_receive.png');
  },
  get BG_CODE_REFERRAL(): ImageSourcePropType {
    return require('../../assets/images/referral/bg_code_referral.png');
  },
  get IC_CLIPBOARD_REFERRAL(): ImageSourcePropType {
    return require('../../assets/images/referral/ic_clipboard_referral.png');
  },
  // The 10 is part of both names. Should the amount change, the picture won't follow by itself.
  get IC_RECEIVE_10(): ImageSourcePropType {
    return require('../../assets/images/referral/ic_receive_10.png');
  },
  get IC_GIVE_MY_PARENT(): ImageSourcePropType {
    return require('../../assets/images/referral/ic_give_my_parent.png');
  },
  get IC_DONATE_TO_CHARITY(): ImageSourcePropType {
    return require('../../assets/images/referral/ic_donate_to_charity.png');
  },
  // The ending keeps it apart from `BG_GIFT_RECEIVED`, which has its file in `voucher`.
  get BG_GIFT_RECEIVED_REF(): ImageSourcePropType {
    return require('../../assets/images/referral/bg_gift_received_ref.png');
  },
  get IC_GIFT_REFERRAL(): ImageSourcePropType {
    return require('../../assets/images/referral/ic_gift_referral.png');
  },
  get BANNER_REWARDS_VOUCHERS(): ImageSourcePropType {
    return require('../../assets/images/referral/banner_rewards_vouchers.png');
  },
  get ENTERPRISE_IC_DISCOUNT_UP(): ImageSourcePropType {
    return require('../../assets/images/enterprise/ic_discount_up.png');
  },
  get ENTERPRISE_IC_SAMPLE_REPORTS(): ImageSourcePropType {
    return require('../../assets/images/enterprise/ic_sample_reports.png');
  },
  get ENTERPRISE_IC_COLLECT_SALIVA(): ImageSourcePropType {
    return require('../../assets/images/enterprise/ic_collect_saliva.png');
  },
  get ENTERPRISE_IC_PLAY_VIDEO(): ImageSourcePropType {
    return require('../../assets/images/enterprise/ic_play_video.png');
  },
  // `IC_FAQS` in `homes` is a different picture, with a key in the plural.
  get ENTERPRISE_IC_FAQ(): ImageSourcePropType {
    return require('../../assets/images/enterprise/ic_faq.png');
  },
  get IC_CARD_SURVEY_HOMEPAGE(): ImageSourcePropType {
    return require('../../assets/images/survey/ic_card_survey_homepage.png');
  },
  // Done and skipped have a picture, any other status has none in this folder.
  get ICON_STATUS_DONE(): ImageSourcePropType {
    return require('../../assets/images/survey/icon_status_done.png');
  },
  get ICON_STATUS_SKIP(): ImageSourcePropType {
    return require('../../assets/images/survey/icon_status_skip.png');
  },
  get BANNER_SURVEY_SUCCESS(): ImageSourcePropType {
    return require('../../assets/images/survey/banner_survey_success.png');
  },
  get IC_FEEDBACK_AFTER_CONSULTATION(): ImageSourcePropType {
    return require('../../assets/images/feedback/ic_feedback_after_consultation.png');
  },
  get IMG_FEEDBACK_SURVEY(): ImageSourcePropType {
    return require('../../assets/images/feedback/img_feedback_survey.png');
  },
  // The outcome pictures of feedback are written in two ways: this key in capitals,
  // `ic_feedback_success` in small letters.
  get IC_FEEDBACK_ERROR(): ImageSourcePropType {
    return require('../../assets/images/feedback/ic_feedback_error.png');
  },
  get ic_pre_consultation_survey(): ImageSourcePropType {
    return require('../../assets/images/feedback/ic_pre_consultation_survey.png');
  },
  // The key speaks of success, but the file is `Feedback-Survey.png`, close in name to that of
  // `IMG_FEEDBACK_SURVEY`. Exchanging the two files would be an easy slip.
  get ic_feedback_success(): ImageSourcePropType {
    return require('../../assets/images/feedback/Feedback-Survey.png');
  },
  get icon_genewallet(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_genewallet.png');
  },
  get icon_vouchers(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_vouchers.png');
  },
  // Down and up are separate files, so a change of the look has to be made in both.
  get icon_down_wallet(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_down_wallet.png');
  },
  get icon_up_wallet(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_up_wallet.png');
  },
  get icon_quvo(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_quvo.png');
  },
  // Names what the picture shows, closed eyes, not what a press on it does. A switch for hidden
  // amounts has to decide that for itself.
  get icon_eyes_close(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_eyes_close.png');
  },
  get icon_eyes_open(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_eyes_open.png');
  },
  get bg_gene_info(): ImageSourcePropType {
    return require('../../assets/images/genewallet/bg_gene_info.png');
  },
  // The file name mixes a hyphen and an underscore: `logo-gene_bg.png`.
  get logo_gene_bg(): ImageSourcePropType {
    return require('../../assets/images/genewallet/logo-gene_bg.png');
  },
  get icon_view_wallet(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_view_wallet.png');
  },
  get icon_oren(): ImageSourcePropType {
    return require('../../assets/images/genewallet/icon_oren.png');
  },
  // Positive and negative pictures exist for women only, as the keys here tell; there is no male
  // pair in the table.
  get icon_female_positive(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_female_positive.png');
  },
  get icon_female_negative(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_female_negative.png');
  },
  get negative_gen_bg(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/negative_gen_bg.png');
  },
  get positive_gen_bg(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/positive_gen_bg.png');
  },
  // The file name goes on after the key ends, and its spelling has to be copied as it is.
  get icon_colapse_shadow(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_colapse_shadow_arround.png');
  },
  get pyramid_asian(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/pyramid_asian.png');
  },
  get icon_pathogenic_canner(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_pathogenic_canner.png');
  },
  get icon_protective(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_protective.png');
  },
  get icon_intepretation(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/icon_intepretation.png');
  },
  get Genetic_Factor(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Genetic_Factor.png');
  },
  get Familial_Risk(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Familial_Risk.png');
  },
  get Symptoms_TellFamily(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Symptoms_TellFamily.png');
  },
  // The six keys with this beginning equal their file names letter by letter, capitals included.
  get WCID_DontPanic(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_DontPanic.png');
  },
  get WCID_KnowYourMutation(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_KnowYourMutation.png');
  },
  get WCID_EarlyDetection(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_EarlyDetection.png');
  },
  // Easily taken for `WCID_KnowYourMutation`, which is a different file in the same folder.
  get WCID_KnowMutations(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_KnowMutations.png');
  },
  get WCID_LifeStyle(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_LifeStyle.png');
  },
  get WCID_Surgery(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/WCID_Surgery.png');
  },
  // The other keys that begin with `TGyno` have their files in `environmental_factors`; this one
  // lies in `cancer_report`.
  get TGyno_LoseWeight(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGyno_LoseWeight.png');
  },
  // The numbers run from 1 to 9 without a 6. A loop that builds these keys would read `undefined`
  // at 6, so callers do better to name the pictures they show.
  get TGastro_Symptoms_1(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_1.png');
  },
  get TGastro_Symptoms_2(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_2.png');
  },
  get TGastro_Symptoms_3(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_3.png');
  },
  get TGastro_Symptoms_4(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_4.png');
  },
  get TGastro_Symptoms_5(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_5.png');
  },
  // Follows 5 directly; the numbers are names, not positions in a list.
  get TGastro_Symptoms_7(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_7.png');
  },
  get TGastro_Symptoms_8(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_8.png');
  },
  get TGastro_Symptoms_9(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TGastro_Symptoms_9.png');
  },
  // This row has no gap: 1 to 5 are all there.
  get TMammo_Symptoms_1(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TMammo_Symptoms_1.png');
  },
  get TMammo_Symptoms_2(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TMammo_Symptoms_2.png');
  },
  get TMammo_Symptoms_3(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TMammo_Symptoms_3.png');
  },
  get TMammo_Symptoms_4(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TMammo_Symptoms_4.png');
  },
  get TMammo_Symptoms_5(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/TMammo_Symptoms_5.png');
  },
  get Illustration_QtoAsk(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Illustration_QtoAsk.png');
  },
  get Family_Planning(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Family_Planning.png');
  },
  get Preventative_Surgery(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Preventative_Surgery.png');
  },
  get Specific_Treatment(): ImageSourcePropType {
    return require('../../assets/images/cancer_report/Specific_Treatment.png');
  },
  // Four groups have a picture for age, each with its own file: `THepa`, `TGyno`, `TGlando` and
  // `TGastro`. The beginning of the key decides which one appears.
  get THepa_Age(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_Age.png');
  },
  get THepa_Alcohol(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_Alcohol.png');
  },
  get THepa_Cirrhosis(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_Cirrhosis.png');
  },
  get THepa_Diabetes(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_Diabetes.png');
  },
  get THepa_FattyLiver(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_FattyLiver.png');
  },
  // `TGastro_Toxin` is a separate drawing, so a new one for toxins has to be put in twice.
  get THepa_Toxin(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/THepa_Toxin.png');
  },
  get TGyno_Age(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGyno_Age.png');
  },
  get TGyno_HormonReplacement(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGyno_HormonReplacement.png');
  },
  get TGyno_Menstruation(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGyno_Menstruation.png');
  },
  get TGlando_Age(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGlando_Age.png');
  },
  get TGlando_Family(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGlando_Family.png');
  },
  // The nine factors with this beginning lie here, while the symptoms with the same beginning lie
  // in `cancer_report`. Moving a file means changing its path in the list.
  get TGastro_Age(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_Age.png');
  },
  get TGastro_HPylori(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_HPylori.png');
  },
  get TGastro_Obesity(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_Obesity.png');
  },
  get TGastro_Smoking(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_Smoking.png');
  },
  get TGastro_Toxin(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_Toxin.png');
  },
  get TGastro_UnhealthyDiet(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_UnhealthyDiet.png');
  },
  get TGastro_ProcessedMeat(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_ProcessedMeat.png');
  },
  get TGastro_PickledVege(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_PickledVege.png');
  },
  get TGastro_FriedFood(): ImageSourcePropType {
    return require('../../assets/images/environmental_factors/TGastro_FriedFood.png');
  },
  get schooling_seek_out(): ImageSourcePropType {
    return require('../../assets/images/report_profile/schooling_seek_out.png');
  },
  // Smile, neutral and sad make up one set of three without a colour in their names.
  get icon_face_smile(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_smile.png');
  },
  get icon_face_neutral(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_neutral.png');
  },
  get icon_face_sad(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_sad.png');
  },
  // Violet, yellow and grapefruit exist for the smile alone. A neutral or sad face in one of these
  // colours would need a new file.
  get icon_face_smile_violet(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_smile_violet.png');
  },
  get icon_face_smile_yellow(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_smile_yellow.png');
  },
  get icon_face_smile_grapefruit(): ImageSourcePropType {
    return require('../../assets/images/report_profile/icon_face_smile_grapefruit.png');
  },
  get bg_header_profile(): ImageSourcePropType {
    return require('../../assets/images/report_profile/bg_header_profile.png');
  },
  get IC_DORU(): ImageSourcePropType {
    return require('../../assets/images/icons/ic_doru.png');
  },
  // The key is narrow and the file name general: `ic_success.png` may look free for other uses,
  // but whatever replaces it also shows after a withdrawal.
  get icon_doru_withdrawal_success(): ImageSourcePropType {
    return require('../../assets/images/icons/ic_success.png');
  },
  // The same holds for `ic_error.png`. `IC_FEEDBACK_ERROR` has a file of its own and isn't touched
  // by a change here.
  get icon_doru_withdrawal_error(): ImageSourcePropType {
    return require('../../assets/images/icons/ic_error.png');
  },
};
