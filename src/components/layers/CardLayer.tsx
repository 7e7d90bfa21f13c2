import { type ComponentProps, useContext } from 'react';
import { Animated, Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, percentOfWidth, scale } from '../../foundation/theme/sizes';
import AboveKeyboard from '../../platform/keyboard/AboveKeyboard';
import { useFade } from '../motion';
import { arriving } from '../popup/arriving';
import Backdrop from './Backdrop';
import DialogBox from './DialogBox';
import Floating from './Floating';
import { LayerLevel, Level, type LevelNumber } from './floating';

interface Props extends ComponentProps<typeof DialogBox> {
  /** Mounted all the time, it fades away when this becomes false. Otherwise it is open as long as it is mounted. */
  isOpen?: boolean;
  /** A press beside the card, and Back. Without it only what the card holds closes it. */
  onClose?: () => void;
  /** Back, where that is something else. */
  onBack?: () => void;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
}

/** A card in the middle of the dimmed window. It begins with a `LayerTitle`, or has an `aria-label`. */
export default function CardLayer({ isOpen = true, onClose, onBack = onClose, style, children, ...others }: Props) {
  const { opacity, isPresent } = useFade(isOpen);
  // One that a popup opens stands over it
  const level = Math.max(useContext(LayerLevel), Level.dialog) as LevelNumber;
  if (!isPresent) return null;
  return (
    <Floating level={level} isLeaving={!isOpen} onBack={onBack ?? Keyboard.dismiss}>
      <AboveKeyboard style={styles.window} pointerEvents={isOpen ? 'auto' : 'none'}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity }]} pointerEvents="none" />
        <Backdrop onPress={onClose ?? Keyboard.dismiss} closes={Boolean(onClose)} testID="dialog-backdrop" />
        <DialogBox {...others} style={[styles.card, arriving(opacity), style]}>
          {children}
        </DialogBox>
      </AboveKeyboard>
    </Floating>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dim: { backgroundColor: Colors.lightFade },
  card: {
    flexShrink: 1,
    width: percentOfWidth(92),
    maxHeight: percentOfHeight(85),
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
