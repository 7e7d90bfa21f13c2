import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import ShadowView from '../../components/shadow/ShadowView';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

export interface ReportLook {
  /** For whom it is. */
  person: string;
  name?: string;
  genes?: number;
  picture?: string;
  availability: string;
  onPress: () => void;
}

const COLOUR = '#005323';
const shadow = { color: COLOUR, opacity: 0.1 };
const WIDTH = percentOfWidth(43.2);
const HEIGHT = percentOfWidth(54.13);

export default function ReportCard({ person, name, genes, picture, availability, onPress }: ReportLook) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable onPress={onPress} testID="gifted-report">
      <ShadowView
        color={COLOUR}
        backgroundColor={Colors.white}
        width={WIDTH}
        height={HEIGHT}
        borderRadius={10}
        customLightShadow={shadow}
        customDarkShadow={shadow}
        containerStyle={styles.card}
      >
        <View style={styles.texts}>
          <Text nOfLines={1} style={[Fonts.text10v, Fonts.textDardGray]}>
            {person}
          </Text>
          <Text nOfLines={2} style={Fonts.text18Boldv}>
            {name}
          </Text>
          {Boolean(genes) && (
            <Text nOfLines={1} style={Fonts.text10v}>{`${genes} ${t('test_report.genes_analyzed_1')}`}</Text>
          )}
        </View>
        <View style={styles.foot}>
          {Boolean(picture) && <Picture source={picture} style={StyleSheet.absoluteFill} contentFit="cover" />}
          {Boolean(availability) && (
            <View style={styles.tab}>
              <Text nOfLines={1} style={[Fonts.text10v, Fonts.textWhite]}>
                {availability}
              </Text>
            </View>
          )}
        </View>
      </ShadowView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.lightGray },
  texts: { paddingTop: scale(10), paddingHorizontal: scale(10), gap: 2 },
  foot: { flex: 1, justifyContent: 'flex-end', alignItems: 'flex-start', marginTop: scale(8) },
  tab: {
    marginBottom: scale(10),
    paddingVertical: scale(3),
    paddingHorizontal: scale(10),
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.riskColor,
  },
});
