import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import SvgIcon from '../elements/SvgIcon';

interface Props {
  isLeft?: boolean;
  colors?: readonly [string, string];
  /** 14 wide, in white. */
  children?: ReactNode;
}

const CONTACT = ['#7CA7F4', Colors.lightBlue] as const;

/** What shows of a button that leans out of the window: it touches nothing that begins or ends at a page's margin. */
export default function LeaningSign({ isLeft = false, colors = CONTACT, children }: Props) {
  return (
    // A press belongs to the button, whatever it is drawn with by its end
    <View style={isLeft ? styles.reachRight : styles.reachLeft} pointerEvents="none">
      <LinearGradient colors={colors} style={[styles.sign, isLeft ? styles.left : styles.right]}>
        {children ?? <SvgIcon name="icon_headset" width={scale(14)} />}
      </LinearGradient>
    </View>
  );
}

const GAP = scale(4);
const WIDTH = percentOfWidth(5) - GAP;
/** A finger needs more than the margin. */
const REACH = GAP + scale(8);

const styles = StyleSheet.create({
  reachLeft: { paddingLeft: REACH },
  reachRight: { paddingRight: REACH },
  sign: { alignItems: 'center', justifyContent: 'center', width: WIDTH, height: scale(48) },
  left: { borderTopRightRadius: WIDTH, borderBottomRightRadius: WIDTH },
  right: { borderTopLeftRadius: WIDTH, borderBottomLeftRadius: WIDTH },
});
