/*
 * Lists the relatives of a lead as rows that can be pressed, or draws nothing when there are none.
 * A press hands the row's whole record and the lead on to HomieDetailScreen, which can fill its
 * heading from them before its own loads have answered. The component loads nothing and keeps no
 * state; what it shows follows from its props.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { Lead, LeadRelative } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { formatPhoneNumber } from '../../../foundation/formats/phone';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /**
   * An empty list is fine, but it must be a list: its length is read without a check.
   */
  relatives: readonly LeadRelative[];
  /**
   * Not drawn here, only passed on: the next screen takes the status and the holder from it.
   */
  lead: Lead;
}

/** For whom else the lead has something ordered. */
export default function LeadRelatives({ relatives, lead }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Stands below the hooks, since React needs the same hooks in each render, also when the list
  // changes between empty and filled.
  if (!relatives.length) return null;
  return (
    <View style={styles.section} testID="lead-relatives">
      <Text role="heading" aria-level={2} style={[Fonts.text20Bold, Fonts.textGray20]}>
        {t('shop_for_advocate.list_homies')}
      </Text>
      {relatives.map((relative, index) => {
        // homie_id is the key of the row, so it has to differ between relatives. Phone number and
        // relationship are optional lines: Boolean() turns an empty text into false, which React
        // skips, where a bare string would end up in a View outside a Text.
        const { homie_id, contact_name, contact_phone, relationship_to_lead } = relative;
        return (
          <Touchable
            key={homie_id}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => NavigationHelper.navigate('HomieDetailScreen', { detail: relative, leadDetail: lead })}
            eventName={AnalyticTracking.advocate.VIEW_RELATIVE_DETAIL}
            testID="relative"
          >
            <View style={styles.words}>
              <Text nOfLines={1} style={Fonts.text16Semi}>
                {contact_name}
              </Text>
              {[formatPhoneNumber(contact_phone), relationship_to_lead?.name].map(
                (text) =>
                  Boolean(text) && (
                    <Text key={text} style={[Fonts.text14, Fonts.textDimGray, styles.text]}>
                      {text}
                    </Text>
                  ),
              )}
            </View>
            <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" alt="" />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The dividing line is a top border from index 1 on, so three relatives get two lines and none
 * above the first.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: 10,
    paddingTop: scale(15),
    paddingBottom: scale(8),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(68), paddingVertical: scale(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  words: { flex: 1 },
  text: { lineHeight: scale(22) },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(12) },
});
