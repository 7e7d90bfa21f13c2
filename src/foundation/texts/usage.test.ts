/*
 * Finds catalogue texts that nothing shows, by searching the sources as plain text instead of
 * running them. Every `.ts`, `.tsx` and `.json` file under `src` and `service` is read, and a key
 * counts as shown when it appears there in quotes or when a template builds keys of its section.
 * What remains must be exactly the list of kept texts. Because the search knows no syntax, a key
 * quoted in a comment or in a plain table such as the month names counts too.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './en';

/**
 * Three folders up from `src/foundation/texts`, so that `src` and `service` are both found below
 * it, wherever the tests are started.
 */
const root = join(__dirname, '../../..');

/** All that files of this folder say, but for tests and the catalogues themselves. */
const contentOf = (folder: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(tsx?|json)$/.test(name) && !/\.test\.|texts\/(en|vi|zh)\//.test(name))
    .map((name) => readFileSync(join(root, folder, name), 'utf8'))
    .join('\n');

/** Texts of the agreed catalogue that no screen shows, by section. A text that a screen has lost doesn't belong here. */
const kept: Record<string, string> = {
  affiliate: `
    active_customer active_lead active_leads after_tax all_branch bank_account_info become_advocate before_tax
    breakdowns choose_new_service commission_rate created_for earning edit_service lead_will_expire
    lead_will_expires non_active_customer non_qualified_customer of_revenue organizational_data payment_order reason
    search_leads shop`,
  booking: 'and_other consultation_report other',
  canner_report: `
    age alcohol family_history family_history1 family_history2 fried_food fried_food1 fried_food2
    helicobacter_pylori helicobacter_pylori1 helicobacter_pylori2 night_shift_work night_shift_work1
    night_shift_work2 oral_contraceptive oral_contraceptive1 oral_contraceptive2 pickled_vegetables
    pickled_vegetables1 pickled_vegetables2 processed_meat smoking tobacco_use tobacco_use1 tobacco_use2`,
  cart_and_shop: `
    abb_banking acb_banking expired_in_day expired_in_days other_products voucher_auto_applied voucher_available
    your_can_unlock_this_for`,
  enterprise: 'day_left days_left discount_up_to faqs for_zor_only how_to_collect_saliva special_offer_from',
  general: `
    add_promotion_code adult af_harmful_result after_transfer Airdrop align_the_qr_code bank_address_abb bank_address_acb
    bank_address_gene bank_address_msb bank_address_rivoruv bank_address_voz city code_invalid Commission
    company_address confirm_transfer create_profile create_successful deliver_to_country direct_sale disclaimer
    edit_information enter_promotion for_someone genes_nanalyzed gift_code hide hideReferences internet_banking
    invalid invalid_code limitation limitations other_services promotion promotions report_issued Reward
    showReferences tessaron_t_package test_methodology use_now voucher_available_2 we_do_not_deliver what_is_new
    Withdraw`,
  genetic_profiles: `
    all_metabolic_conditions all_number_trait_have_unlocked all_number_traits_have_unlocked cancer cancer_risks
    genetic_discoveries_ware_made_metabolic genetic_interpretation kid list_of_analyzed_cancer
    list_of_analyzed_cancers list_of_gens metabolic_conditions metabolic_conditions_analyzed
    number_metabolic_conditions number_trait_have_unlocked number_traits_have_unlocked other_categories
    pl_pathogenic_or_likely read_our_recommendations trait_unlocked types_of_common_cancer_analyzed
    types_of_common_cancer_have_been view_detailed_interpretation view_full_list_of_discoveries`,
  genetic_report: 'advices',
  gift_voucher: 'you_save',
  homepage: `
    expired_in_day explore_more genetic_significances_were_found harmful_variant how_to_collect_saliva in_children
    limited_offer of offer_will_expire_day offer_will_expire_days offer_will_expire_in one_report_waiting_unlock
    only reports_are_waiting save show_details traits_has_in unlock_now`,
  my_wallet: `
    agree_to_use_loan applying_for_new_customer choose_time continue_to_shop decrease increase initial_loan
    left_to_pay loan loan_description loan_shop not_available notice paid profile_information show_transaction_from
    subjects_of_application total_loan total_loan_from_fund total_quvo_earned unlock_for_other what_is_loan
    when_purchasing_the_service`,
  new_referral: 'subtotal',
  policy: 'disclaimer i_agree',
  profile: 'service_not_applicable_gender',
  report_profile: `
    balanced balanced_content calm calm_content creativity creativity_content detail detail_content risk
    risk_content safe safe_content`,
  shop_for_advocate: 'buy_for your_order',
  survey: 'just_so_you_know',
  test_report: `
    copy_number_sequence_variant increased_risk likelypathogenic normal_value uncertain_variant uncertain_variants
    very_high`,
  velunor_dao: `
    day_left days_left ended_successfully ended_unsuccessfully individual kol search_crypto search_currency
    share_the_mission vc wallet`,
  video_call: `
    audio_off cancel chat end_consultation end_session genetic_expert munite muniteago now phone reports share
    speaker stop_sharing tessaron_consultation_call view you_will_be_sharing you_will_be_sharing_report`,
};

it('shows every text but those that are kept on purpose', () => {
  const client = contentOf('src');
  // The service names some texts in its data
  const quoted = new Set(`${client}\n${contentOf('service')}`.match(/(?<=(['"`]))[\w.]+(?=\1)/g));
  // For `moment.month1` the second half looks for a backtick followed by `moment.${`, so one such
  // template marks the whole section as shown, even keys it can never build. A key without a dot
  // gains nothing from this: `edit` would need a backtick and `edit{`. Templates are looked for in
  // the client only, quoted keys in the service as well.
  const isShown = (key: string) => quoted.has(key) || client.includes(`\`${key.replace(/\..*/, '.$')}{`);

  // Goes one level deep, which fits the catalogue's two key forms: a text at the top gives `edit`,
  // a section gives `section.key`.
  const keys = Object.entries(en).flatMap(([name, texts]) =>
    typeof texts === 'string' ? name : Object.keys(texts).map((key) => `${name}.${key}`),
  );
  // Splitting on words lets the lists wrap freely. Names under `general` stay bare, since those
  // texts lie at the top of the catalogue: `city` stays `city`, while `subtotal` under
  // `new_referral` becomes `new_referral.subtotal`.
  const keptKeys = Object.entries(kept).flatMap(([section, names]) =>
    names.match(/\w+/g)?.map((name) => (section === 'general' ? name : `${section}.${name}`)),
  );
  // Fails in both directions: for a text that is no longer shown and isn't listed, and for a
  // listed one that is shown again or has left the English catalogue. Both sides are sorted, so
  // the order of the list is free.
  expect(keys.filter((key) => !isShown(key)).sort()).toEqual(keptKeys.sort());
});
