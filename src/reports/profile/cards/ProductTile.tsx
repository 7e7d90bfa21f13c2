/*
 * Draws a pressable card for a product: a coloured stripe beside name and text, and the picture at
 * the bottom. The caller sets the width and the press handling, which is passed on to Touchable
 * unchanged; the height is fixed, so tiles in a row line up.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import type { ReportService } from '../../../core/reports/records';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props extends Pick<TouchableProps, 'onPress' | 'eventName' | 'testID'> {
  service: ReportService | undefined;
  text: string | undefined;
  width: number;
}

/** The report of a product, with the product's picture. */
export default function ProductTile({ service = {}, text, width, ...press }: Props) {
  const { Common, Fonts } = useTheme();
  // The colour code comes without its #, which is added below: 'ff0000' becomes '#ff0000'. A
  // missing or empty code gives the default blue. An undefined service has become {}, so these are
  // simply undefined.
  const { name, representative_color_code: colour, images } = service;
  return (
    <Touchable style={[Common.shadowReport, Common.backgroundWhite, styles.tile, { width }]} {...press}>
      <View style={styles.head}>
        <View style={[styles.bar, { backgroundColor: colour ? `#${colour}` : '#074e8e' }]} />
        <View style={styles.words}>
          <Text nOfLines={2} style={Fonts.text14Semi}>
            {name}
          </Text>
          <Text nOfLines={3} style={[Fonts.text12, { color: Colors.dimGray }]}>
            {text}
          </Text>
        </View>
      </View>
      <Picture source={images?.[0]?.medium || images?.[0]?.thumbnail} style={styles.picture} />
    </Touchable>
  );
}

/**
 * The free height falls between head and picture, which keeps the picture at the bottom when the
 * text is short. The picture repeats the tile's radius of 10 because the tile doesn't clip its
 * content.
 */
const styles = StyleSheet.create({
  tile: { height: scale(203), justifyContent: 'space-between', borderRadius: 10 },
  head: { flexDirection: 'row', paddingTop: scale(16), paddingRight: scale(10), paddingLeft: scale(10) },
  bar: { width: 2, height: 20, marginRight: scale(8) },
  words: { flex: 1 },
  picture: { width: '100%', height: scale(91), borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
});
