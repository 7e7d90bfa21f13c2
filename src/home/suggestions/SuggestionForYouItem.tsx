import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { Suggestion } from '../../core/account/records';
import { SuggestionForYouType } from '../../foundation/constants/persons';
import { getName } from '../../foundation/formats/words';
import { sameId } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { device } from '../../platform/device';
import RaisedCard from '../cardParts/RaisedCard';
import { openFinding, openTest } from './openSuggestion';
import { Activities, Nutrients } from './SuggestionContent';

interface Props {
  item: Suggestion;
  /** Findings from the reports that a person has, in place of suggestions. */
  userIssuedReport: boolean;
  /** As wide as the screen allows. */
  isPersonalized?: boolean;
}

const LINE = scale(22);

/** A suggestion of the service, with the test or the report behind it. */
export default function SuggestionForYouItem({ item, userIssuedReport, isPersonalized }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { customer, statement, description, topic, details, test_category } = item;
  const isNutrition = sameId(topic?.topic_id, SuggestionForYouType.NUTRITION);
  /** Nothing leads where nobody has said what stands behind it. */
  const isKnown = userIssuedReport ? item.test_service && item.test_report_id : test_category?.id;
  const titleLines = isNutrition && !userIssuedReport ? 1 : 2;

  return (
    <RaisedCard width={isPersonalized ? FULL_WIDTH : CARD_WIDTH} style={isPersonalized ? styles.alone : styles.inRow}>
      <View style={styles.card}>
        {userIssuedReport && Boolean(customer?.name) && (
          <View style={styles.person}>
            <View style={styles.avatar}>
              <Text style={[Fonts.text12Semi, Fonts.textWhite]}>{getName(customer?.name)}</Text>
            </View>
            <Text nOfLines={1} style={[Fonts.text14, styles.personName]}>
              {`${t('for')} ${customer?.name}`}
            </Text>
          </View>
        )}
        <Text nOfLines={2} style={[Fonts.text16Semi, { minHeight: titleLines * LINE }]}>
          {statement}
        </Text>
        {!userIssuedReport && (
          <Text
            nOfLines={4 - titleLines}
            style={[Fonts.text14, Fonts.textDavyGrey, styles.description, { minHeight: (4 - titleLines) * LINE }]}
          >
            {description}
          </Text>
        )}
        <View style={styles.content}>
          {isNutrition ? <Nutrients details={details} /> : <Activities details={details} isSpacious={isPersonalized} />}
        </View>
        {!isKnown ? null : userIssuedReport ? (
          <Touchable
            style={[Common.button.buttonOutline, styles.button]}
            onPress={() => openFinding(item)}
            accessibilityLabel={[t('learn_more'), statement].filter(Boolean).join(': ')}
          >
            <Text style={[Fonts.text14Semi, Fonts.textCeruleanBlue]}>{t('learn_more')}</Text>
          </Touchable>
        ) : (
          <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={() => openTest(item)}>
            <Text nOfLines={1} style={[Fonts.text14Semi, Fonts.textWhite]}>
              {`${t('buy_now')} ${test_category?.name ?? ''}`}
            </Text>
          </Touchable>
        )}
      </View>
    </RaisedCard>
  );
}

export const CARD_WIDTH = percentOfWidth(device.os === 'android' ? 77 : 71);
const FULL_WIDTH = percentOfWidth(89.34);
const AVATAR = scale(24);

const styles = StyleSheet.create({
  // As high as the highest in the row
  inRow: { flexGrow: 1 },
  alone: { marginHorizontal: percentOfWidth(5.33) },
  card: { flexGrow: 1, padding: scale(15) },
  person: { flexDirection: 'row', alignItems: 'center', marginBottom: scale(10) },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: scale(8),
    borderRadius: AVATAR / 2,
    backgroundColor: Colors.lightBlue,
  },
  personName: { flex: 1 },
  content: { marginTop: 'auto', paddingVertical: scale(10) },
  description: { marginTop: scale(4) },
  button: { height: scale(40), paddingHorizontal: scale(10) },
});
