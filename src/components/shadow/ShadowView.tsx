import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Shadow, { type ShadowSetting } from './Shadow';
import { type ShadowBox, tonesOf } from './shadowShapes';

/** Laid field by field over the shadow's own values. */
type CustomShadow = Partial<ShadowSetting>;

export interface ShadowViewProps {
  /** #rrggbb; both shadows derive from it. */
  color?: string;
  backgroundColor?: string;
  /** Of the face: the shadows need both. */
  width?: number;
  height?: number;
  borderRadius?: number;
  /** Looks sunken instead of raised. */
  inset?: boolean;
  /** Fills the face with a gradient from darker to lighter, as if it were hollow. */
  concave?: boolean;
  /** The other way round; `concave` wins. */
  convex?: boolean;
  /** The gradient's colours, for `concave`. */
  customGradient?: readonly string[];
  noShadow?: boolean;
  customLightShadow?: CustomShadow;
  customDarkShadow?: CustomShadow;
  customInsetLightShadow?: CustomShadow;
  customInsetDarkShadow?: CustomShadow;
  style?: StyleProp<ViewStyle>;
  /** Of the face. */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ANGLE = (145 * Math.PI) / 180;

/** Start and end of a gradient at that angle through the middle, as shares of the face. */
function gradientLine(width: number, height: number) {
  const x = Math.sin(ANGLE);
  const y = -Math.cos(ANGLE);
  const reach = (Math.abs(width * x) + Math.abs(height * y)) / 2;
  const at = (side: 1 | -1) => ({
    x: 0.5 + (side * reach * x) / (width || 1),
    y: 0.5 + (side * reach * y) / (height || 1),
  });
  return { start: at(-1), end: at(1) };
}

/** A card between two soft shadows: a lighter one up and to the left, a darker one down and to the right. */
export default function ShadowView(props: ShadowViewProps) {
  const {
    color = '#444444',
    backgroundColor = '#444444',
    width = 100,
    height = 100,
    borderRadius = 0,
    inset = false,
    concave = false,
    convex = false,
    customGradient,
    noShadow = false,
    style,
    containerStyle,
    children,
  } = props;
  const { light, mid, dark } = tonesOf(color);
  const box: ShadowBox = { width, height, borderRadius };
  const shadows: ShadowSetting[] = inset
    ? [
        {
          ...box,
          width: width + 2,
          height: height + 2,
          color: light,
          blur: 5,
          spread: 1,
          ...props.customInsetLightShadow,
        },
        { ...box, color: dark, blur: 5, offsetX: -3, offsetY: -3, ...props.customInsetDarkShadow },
      ]
    : [
        { ...box, color: light, blur: 10, offsetX: -4, offsetY: -4, ...props.customLightShadow },
        { ...box, color: dark, blur: 10, offsetX: 3, offsetY: 3, ...props.customDarkShadow },
      ];

  const hasGradient = concave || convex;
  const hollow = customGradient ?? [mid, light];
  const [first = mid, second = light, ...others] = concave ? hollow : [...hollow].reverse();
  const face = (
    <View
      style={[
        { width, height, borderRadius, backgroundColor: hasGradient ? 'transparent' : backgroundColor },
        containerStyle,
      ]}
    >
      {children}
    </View>
  );

  return (
    <View style={[{ position: 'relative' }, style]}>
      {!noShadow && shadows.map((setting, index) => <Shadow key={index} setting={setting} />)}
      {hasGradient ? (
        <LinearGradient
          colors={[first, second, ...others]}
          {...gradientLine(width, height)}
          style={{ width, height, borderRadius }}
        >
          {face}
        </LinearGradient>
      ) : (
        face
      )}
    </View>
  );
}
