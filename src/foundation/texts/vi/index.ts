/*
 * Joins the Vietnamese JSON files into one catalogue, in which a look-up walks from section to
 * key. The texts of `general` lie at the top and have keys without a dot; every other file becomes
 * a section under its import name. The language module imports this one dynamically when
 * Vietnamese is chosen, and takes the export `vi` from it.
 */
import adhd from './adhd.json';
import affiliate from './affiliate.json';
import booking from './booking.json';
import breast from './breast.json';
import canner_report from './canner_report.json';
import cart_and_shop from './cart_and_shop.json';
import diabetes from './diabetes.json';
import enterprise from './enterprise.json';
import feedback from './feedback.json';
import general from './general.json';
import genetic_profiles from './genetic_profiles.json';
import genetic_report from './genetic_report.json';
import gift_receive from './gift_receive.json';
import gift_voucher from './gift_voucher.json';
import homepage from './homepage.json';
import moment from './moment.json';
import my_wallet from './my_wallet.json';
import nestling from './nestling.json';
import new_referral from './new_referral.json';
import onboarding from './onboarding.json';
import policy from './policy.json';
import profile from './profile.json';
import profilePage from './profilePage.json';
import report_profile from './report_profile.json';
import report_teaser from './report_teaser.json';
import security from './security.json';
import shop_for_advocate from './shop_for_advocate.json';
import summary_text_report_allergy from './summary_text_report_allergy.json';
import survey from './survey.json';
import test_report from './test_report.json';
import time_display from './time_display.json';
import velunor_dao from './velunor_dao.json';
import video_call from './video_call.json';

/**
 * `general` is spread first, so a section of the same name as one of its keys would replace that
 * text. A new file needs both its import and its entry here.
 */
export const vi = {
  ...general,
  adhd,
  affiliate,
  booking,
  breast,
  canner_report,
  cart_and_shop,
  diabetes,
  enterprise,
  feedback,
  genetic_profiles,
  genetic_report,
  gift_receive,
  gift_voucher,
  homepage,
  moment,
  my_wallet,
  nestling,
  new_referral,
  onboarding,
  policy,
  profile,
  profilePage,
  report_profile,
  report_teaser,
  security,
  shop_for_advocate,
  summary_text_report_allergy,
  survey,
  test_report,
  time_display,
  velunor_dao,
  video_call,
};
