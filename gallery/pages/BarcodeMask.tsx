/*
 * Shows the scanner's mask with and without permission to use the camera.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../../src/foundation/theme/Images';
import BarcodeMask from '../../src/profiles/newKit/BarcodeMask';
import { State, States } from '../States';

export default function BarcodeMaskPage() {
  return (
    <States>
      <State isWide name="Over the camera">
        <View style={styles.camera}>
          <Image source={Images.IC_TUBE} />
          <BarcodeMask hasPermission />
        </View>
      </State>
      <State isWide name="Without permission">
        <View style={styles.camera}>
          <BarcodeMask hasPermission={false} />
        </View>
      </State>
    </States>
  );
}

/**
 * A fixed height and a plain colour take the place of the camera's picture. The tube comes before
 * the mask, which is therefore drawn over it.
 */
const styles = StyleSheet.create({
  camera: { height: 330, alignItems: 'center', justifyContent: 'center', backgroundColor: '#c9b59b' },
});
