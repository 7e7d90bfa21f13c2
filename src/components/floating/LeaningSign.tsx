import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import SvgIcon from '../elements/SvgIcon';

/** What shows of a button that leans out of the right edge: as much as fits beside the content of a page. */
export default function LeaningSign() {
  return (
    // A press belongs to the button, whatever it is drawn with by its end
    <View style={styles.reach} pointerEvents="none">
      <LinearGradient colors={['#7CA7F4', Colors.lightBlue]} style={styles.sign}>
        <SvgIcon name="icon_headset" width={scale(14)} />
      </LinearGradient>
    </View>
  );
}

const WIDTH = percentOfWidth(5);

const styles = StyleSheet.create({
  // A finger needs more than the margin
  reach: { paddingLeft: scale(8) },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WIDTH,
    height: scale(48),
    borderTopLeftRadius: WIDTH,
    borderBottomLeftRadius: WIDTH,
  },
});
