/*
 * Draws the top of the baby report: a coloured strip that carries on from the bar, a square
 * picture as wide as the screen, the child's name and a short description. Picture and description
 * both come from the same baby section of the report, and the name from its customer.
 */
import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../../components/elements/SvgIcon';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { TestReport } from '../../../core/reports/records';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale, verticleSale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { babySection, babySummary, topPicture } from './babyParts';

/** Whose report it is, and what it says in short, below a bar of the same colour. */
export default function NestlingHeaderOverview({ dataReport }: { dataReport: TestReport }) {
  const { Fonts } = useTheme();
  const section = babySection(dataReport);
  // Without a picture the strip remains, so the bar still ends in round corners.
  const picture = topPicture(section);
  return (
    <View>
      <View style={styles.strip} />
      {picture && <Picture source={picture} style={styles.picture} contentFit="cover" />}
      <View style={styles.person}>
        <View style={styles.sign}>
          <SvgIcon name="icon_baby_face" width={verticleSale(16)} />
        </View>
        <Text role="heading" aria-level={1} style={[Fonts.text20Bold, styles.name]}>
          {dataReport.customer?.name}
        </Text>
      </View>
      <HtmlParagraph htmlContent={babySummary(section).short_description} containerStyle={styles.text} />
    </View>
  );
}

/**
 * Half of it is the radius of the sign, which makes the square a circle.
 */
const SIGN = scale(32);
/**
 * Used three times, and the three must stay equal: as the strip's height, as its radius, and as
 * the distance the picture is pulled up. The picture so starts level with the top of the strip and
 * shows through beside its round corners. The zIndex is needed because the picture comes later and
 * would otherwise cover the strip.
 */
const CORNER = scale(20);

const styles = StyleSheet.create({
  // Its corners lie over the picture
  strip: {
    zIndex: 1,
    height: CORNER,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: Colors.cerisePink,
  },
  picture: { width: percentOfWidth(100), height: percentOfWidth(100), marginTop: -CORNER },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: scale(40),
    marginHorizontal: percentOfWidth(5),
  },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIGN,
    height: SIGN,
    marginRight: scale(8),
    borderRadius: SIGN / 2,
    backgroundColor: Colors.cerisePink,
  },
  name: { flexShrink: 1 },
  text: { marginTop: scale(8), marginHorizontal: percentOfWidth(5) },
});
