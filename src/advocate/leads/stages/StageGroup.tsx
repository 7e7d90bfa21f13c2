import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { Lead, LeadGroup } from '../../../core/advocate/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ExpiryHint from '../rows/ExpiryHint';
import LeadRow from '../rows/LeadRow';

interface Props {
  group: LeadGroup;
  isOpen: boolean;
  onToggle: () => void;
  /** By advocate: the department is that of all, and a row has one line. */
  isCompact: boolean;
  /** Until the leads go; those who have paid stay. */
  showsDays: boolean;
  onPressLead: (lead: Lead) => void;
}

/** The leads of one branch or one advocate. */
export default function StageGroup({ group, isOpen, onToggle, isCompact, showsDays, onPressLead }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const leads = arrayFormat(group.leads);
  return (
    <View testID="stage-group">
      <Touchable style={styles.head} onPress={onToggle} aria-expanded={isOpen} testID="toggle-group">
        <Text nOfLines={1} style={[Fonts.text18Bold, styles.title]}>
          {isCompact ? group.advocate_name : group.branch}
        </Text>
        <Image
          source={isOpen ? Images.IC_UP_CHEVRON : Images.IC_DOWN_CHEVRON}
          style={styles.arrow}
          resizeMode="contain"
          alt=""
        />
      </Touchable>
      <View style={styles.count}>
        <Text style={[Fonts.text14, Fonts.textDimGray, styles.title]}>
          {`${leads.length} ${t(leads.length === 1 ? 'affiliate.one_lead' : 'affiliate.leads')}`}
        </Text>
        {showsDays && <ExpiryHint />}
      </View>
      {isOpen &&
        leads.map((lead, index) => (
          <LeadRow
            key={lead.id}
            lead={lead}
            isLast={index === leads.length - 1}
            text={isCompact ? undefined : (lead.department ?? '')}
            showsDays={showsDays || isCompact}
            onPress={onPressLead}
          />
        ))}
      <View style={styles.strip} />
    </View>
  );
}

const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44), paddingHorizontal: SIDE },
  title: { flex: 1 },
  arrow: { width: scale(14), height: scale(14) },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(36),
    marginTop: -scale(8),
    paddingHorizontal: SIDE,
  },
  strip: { height: 6, backgroundColor: Colors.azure },
});
