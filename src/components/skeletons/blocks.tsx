import { createContext, type ReactNode, useContext } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { themeColors } from '../../foundation/theme/Colors';
import FadingBlock from './FadingBlock';
import { DEFAULT_FADE } from './fadeSteps';

const FadeDuration = createContext<number | undefined>(undefined);

interface FadingProps extends ViewProps {
  /** Of one fade, in milliseconds. */
  duration?: number;
  children: ReactNode;
}

/** The blocks inside fade in and out; those outside of any such container stand still. */
export function Fading({ duration = DEFAULT_FADE, children, ...others }: FadingProps) {
  return (
    <View {...others}>
      <FadeDuration value={duration}>{children}</FadeDuration>
    </View>
  );
}

/** A grey rectangle. */
export function Media({ style }: { style?: StyleProp<ViewStyle> }) {
  const duration = useContext(FadeDuration);
  const look = [styles.block, style];
  return duration === undefined ? <View style={look} /> : <FadingBlock duration={duration} style={look} />;
}

interface LineProps {
  /** Per cent of the container. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a line of text, and leaves a gap of its own height below. */
export function Line({ width = 100, height = 12, style }: LineProps) {
  return <Media style={[{ width: `${Math.min(width, 100)}%`, height, marginBottom: height }, style]} />;
}

interface TextBlockProps {
  width: DimensionValue;
  /** The text's line height, so that nothing moves when it comes. */
  line: number;
  lines?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a text, and is as high. */
export function TextBlock({ width, line, lines = 1, style }: TextBlockProps) {
  return (
    <View style={style}>
      {Array.from({ length: lines }, (_, index) => (
        <View key={index} style={{ height: line, justifyContent: 'center' }}>
          <Media style={{ width, height: line * 0.55 }} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { borderRadius: 4, backgroundColor: themeColors.brightGray } });
