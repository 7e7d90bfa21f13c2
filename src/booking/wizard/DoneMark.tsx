import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '../../components/shadow/svgShapes';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';

interface Props {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands beside what is settled. */
export default function DoneMark({ size = 20, style }: Props) {
  const side = scale(size);
  return (
    <View style={[styles.disc, { width: side, height: side, borderRadius: side / 2 }, style]}>
      <Svg width={side * 0.6} height={side * 0.6} viewBox="0 0 24 24" fill="none">
        <Path
          d="M4 12.5l5.5 5.5L20 7"
          stroke={Colors.white}
          strokeWidth={3.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.eucalyptus },
});
