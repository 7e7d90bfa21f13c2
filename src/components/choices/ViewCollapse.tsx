/*
 * A section that keeps track itself of whether it is open. A press on the header flips `isOpen`,
 * which mounts or unmounts the children at once, and starts the half turn of the arrow. Content
 * that is closed loses its own state and begins afresh at the next opening.
 */
import { type ReactNode, useState } from 'react';
import { Animated, Easing, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { nativeDriver, useDuration } from '../motion';

interface Props {
  title?: string;
  children?: ReactNode;
  /**
   * Read at the first render only; a later change has no effect.
   */
  startsOpen?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A section that shows its content after a press on its title. */
export default function ViewCollapse({ title, children, startsOpen = false, headerStyle, style }: Props) {
  const [isOpen, setOpen] = useState(startsOpen);
  const [turn] = useState(() => new Animated.Value(startsOpen ? 1 : 0));
  // 0 leaves the arrow as drawn and 1 turns it upside down; 0.5 is a quarter turn.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0rad', `${Math.PI}rad`] });

  const duration = useDuration(300);
  const toggle = () => {
    setOpen(!isOpen);
    // `isOpen` still has the value from before the press here: true means that the section is
    // closing, so the arrow goes back to 0. A press during a turn continues from the angle reached
    // so far.
    Animated.timing(turn, {
      toValue: isOpen ? 0 : 1,
      duration,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: nativeDriver,
    }).start();
  };

  return (
    <View style={style}>
      <Touchable style={[GlobalStyles.rowBetween, styles.header, headerStyle]} onPress={toggle} aria-expanded={isOpen}>
        <Text style={[GlobalStyles.text18Semi, styles.title]}>{title}</Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Image source={Images.IC_COLLAPSE_DOWN_TXT} style={styles.arrow} />
        </Animated.View>
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * The title is limited and may shrink, which leaves room for the arrow beside a long one.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  title: { maxWidth: percentOfWidth(80), flexShrink: 1 },
  arrow: { width: scale(20), height: scale(20) },
  content: { width: '100%', overflow: 'hidden' },
});
