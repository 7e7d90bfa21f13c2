/*
 * Puts HolderRows into a folding section and fills its two free places: a link to choose another
 * advocate, for those who may, and below the name the way to the history of assignments, for
 * everybody. Two flags from the store and the type of the lead decide on the first link. Both
 * links only navigate; nothing about the lead is changed here.
 */
import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { Lead } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { leadType } from '../../../foundation/constants/leads';
import { ifKnown } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import FoldingSection from './FoldingSection';
import HolderRows from './HolderRows';

const events = AnalyticTracking.advocate;

/** Who holds the lead, since when and until when; some users hand it on from here. */
export default function LeadHolder({ lead }: { lead: Lead }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isSupporter = useAppSelector(({ advocate }) => advocate.affiliate.geneLeadMode);
  // Undefined for a user without an affiliator, which counts as not allowed.
  const mayAssign = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.allow_assign_lead);
  // Matters only together with `mayAssign`: that permission covers leads of this one type, while
  // `isSupporter` opens the link for any lead.
  const isNonActive = lead.lead_type === leadType.KHACH_HANG_KHONG_CHUYEN_DOI;

  // The next screen takes a list, so the single lead is wrapped in one. `advocate_id` is written
  // after the spread: the holder from management_info wins over a value of that name on the lead,
  // and is undefined when management_info is missing.
  const change = () =>
    NavigationHelper.navigate('SelectAdvocateAssign', {
      listLead: [{ ...lead, advocate_id: lead.management_info?.advocate_id }],
    });

  // Without the right to change, `link` is false or undefined, which React draws as nothing, and
  // the name stands alone.
  return (
    <FoldingSection title={t('affiliate.advocate_info')} testID="lead-holder">
      <HolderRows
        lead={lead}
        link={
          (isSupporter || (isNonActive && mayAssign)) && (
            <Touchable onPress={change} eventName={events.CLICK_VIEW_SELECT_ADVOCATE} testID="change-advocate">
              <Text style={[Fonts.text14Semi, styles.link]}>{t('change')}</Text>
            </Touchable>
          )
        }
      >
        <Touchable
          style={styles.cycle}
          onPress={() => NavigationHelper.navigate('AssignHistoryScreen', { idLead: lead.id })}
          eventName={events.CLICK_VIEW_ASSIGN_HISTORY}
          testID="lead-cycle"
        >
          <Image source={Images.cycle_icon} style={styles.icon} resizeMode="contain" alt="" />
          <Text style={[Fonts.text14, styles.link]}>
            {` ${t('affiliate.lead_cycle')}: ${ifKnown(lead.lifecycle_histories, String)}`}
          </Text>
        </Touchable>
      </HolderRows>
    </FoldingSection>
  );
}

/**
 * `alignSelf` keeps the area that can be pressed as wide as icon and text, and not as the whole
 * column.
 */
const styles = StyleSheet.create({
  link: { color: themeColors.janitor },
  cycle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: scale(28),
    marginTop: scale(4),
  },
  icon: { width: scale(16), height: scale(16) },
});
