import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../../platform/assistance/useAssistance';
import { fadeSteps, ROUND } from './fadeSteps';

interface Props {
  /** Of one fade, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

const breathing = new Map<number, ViewStyle>();

/** The browser fades by itself, also while the page is busy loading what the block stands for. */
function breathe(duration: number): ViewStyle {
  const { at, opacity } = fadeSteps(duration);
  const steps = at.map((share, step) => [`${share * 100}%`, { opacity: opacity[step] }]);
  const style = {
    animationKeyframes: Object.fromEntries(steps),
    animationDuration: `${ROUND}ms`,
    animationIterationCount: 'infinite',
  } as ViewStyle;
  return StyleSheet.create({ style }).style;
}

export default function FadingBlock({ duration, style }: Props) {
  const isStill = useReducedMotion();
  const animation = breathing.get(duration) ?? breathe(duration);
  breathing.set(duration, animation);
  return <View style={[style, !isStill && animation]} />;
}
