import { Image, StyleSheet, View } from 'react-native';
import BarcodeMask from '../../src/components/scan/BarcodeMask';
import { Images } from '../../src/foundation/theme/Images';
import { State, States } from '../States';

export default function BarcodeMaskPage() {
  return (
    <States isWide>
      <State name="Over the camera">
        <View style={styles.camera}>
          <Image source={Images.IC_NOTIFY_GENERAL} style={StyleSheet.absoluteFill} />
          <BarcodeMask hasPermission />
        </View>
      </State>
      <State name="Without permission">
        <View style={styles.camera}>
          <BarcodeMask hasPermission={false} />
        </View>
      </State>
    </States>
  );
}

const styles = StyleSheet.create({ camera: { height: 330 } });
