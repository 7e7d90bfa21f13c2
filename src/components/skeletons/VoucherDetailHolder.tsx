/*
 * Stands in grey blocks for a voucher's page: a wide picture, a box over its lower edge, lines of
 * text and three rows with a small block at either end. The one `Fading` around them hands its
 * duration down by context to each `Media` and `Line`, so all blocks keep the same timing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

/**
 * The numbers serve only as React keys, one for each row that is drawn, so they have to differ
 * from each other.
 */
const CONDITIONS = [0, 1, 2];

/** The page of a voucher. */
function VoucherDetailHolder() {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <Fading style={[Gutters.size25BMargin, Gutters.size5Radius, Common.backgroundWhite]}>
      <Media style={styles.picture} />
      <Media style={[Gutters.size60Height, styles.title]} />
      <View style={[Common.viewContent, Gutters.size30TMargin]}>
        <Line width={30} height={20} />
        <Line width={40} />
        <Line width={60} />
        <Line />
        <Line />
        <Line width={30} height={20} style={Gutters.size30TMargin} />
        {CONDITIONS.map((condition) => (
          <View key={condition} style={[Layout.row, Gutters.size10TMargin]}>
            <Media style={[Gutters.size40Diameter, Gutters.size4Radius]} />
            <View style={[Layout.fill, Gutters.size16HMargin]}>
              <Line />
              <Line />
            </View>
            <Media style={[Gutters.size80Width, Gutters.size40Height, Gutters.size4Radius]} />
          </View>
        ))}
        <Line width={30} height={20} style={Gutters.size40TMargin} />
        <Line width={40} />
        <Line width={60} />
        <Line />
      </View>
    </Fading>
  );
}

export default memo(VoucherDetailHolder);

/**
 * The negative margin pulls the title box up over the picture, and the white border parts the two,
 * as both have the same grey. `borderRadius: 0` undoes the 4 that `Media` gives its blocks, since
 * the style passed in comes last.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: percentOfWidth(56), borderRadius: 0 },
  title: {
    alignSelf: 'center',
    width: percentOfWidth(50),
    marginTop: -scale(30),
    borderWidth: 3,
    borderColor: Colors.white,
  },
});
