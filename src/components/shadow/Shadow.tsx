/*
 * Draws a soft shadow as vector shapes, with gradients in place of a real blur. shapesOf works out
 * the place and size of a solid middle, four strips and four corners; this component gives each
 * strip and corner a gradient of its own, running from the shadow's colour to full transparency.
 * As all of them start at the same colour and opacity as the middle, the parts join without a
 * visible seam.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { hexToRgb, type ShadowBox, shapesOf } from './shadowShapes';
import { Defs, LinearGradient, Path, RadialGradient, Rect, Stop, Svg } from './svgShapes';

export interface ShadowSetting extends ShadowBox {
  /** #rgb or #rrggbb */
  color?: string;
  /** Of the solid part, 0 to 1. */
  opacity?: number;
  /**
   * Comes after the computed place and size, so it can override them.
   */
  style?: StyleProp<ViewStyle>;
  /** Drawn last, inside the drawing. */
  children?: ReactNode;
}

/** Where each fading begins (x1, y1) and ends. */
const EDGES = {
  top: { x1: '0%', y1: '100%', x2: '0%', y2: '0%' },
  right: { x1: '0%', y1: '0%', x2: '100%', y2: '0%' },
  bottom: { x1: '0%', y1: '0%', x2: '0%', y2: '100%' },
  left: { x1: '100%', y1: '0%', x2: '0%', y2: '0%' },
} as const;

/** The centre of each corner's ring. */
const CORNERS = {
  leftTop: ['100%', '100%'],
  rightTop: ['0%', '100%'],
  rightBottom: ['0%', '0%'],
  leftBottom: ['100%', '0%'],
} as const;

/**
 * These names pick both the gradient and the shape, so EDGES and the edges from shapesOf must have
 * the same keys; likewise for the corners.
 */
const edgeNames = Object.keys(EDGES) as (keyof typeof EDGES)[];
const cornerNames = Object.keys(CORNERS) as (keyof typeof CORNERS)[];

/** A soft shadow that takes no room and lets presses through. */
export default function Shadow({ setting }: { setting: ShadowSetting }) {
  // In a browser the names of gradients are shared by the whole page
  const id = useId();
  const { color = '#000', opacity = 1, style, children } = setting;
  const shapes = shapesOf(setting);
  // A box without a width or height draws nothing. useId has to stay above this return, because
  // hooks must run in every render.
  if (!shapes) return null;

  const rgb = hexToRgb(color);
  // "#000" becomes "rgb(0, 0, 0)"; a colour that is not hex is used as it stands.
  const fill = rgb ? `rgb(${rgb.r}, ${rgb.g}, ${rgb.b})` : color;
  const { left, top, width, height, fadeStart, solid, corners, edges } = shapes;
  const start = <Stop offset={0} stopColor={fill} stopOpacity={opacity} />;
  // Keeps the colour and drops only the opacity, so the fading does not shift towards another
  // colour.
  const end = <Stop offset={1} stopColor={fill} stopOpacity={0} />;

  return (
    <View pointerEvents="none" aria-hidden style={[{ position: 'absolute', left, top, width, height }, style]}>
      <Svg width={width} height={height}>
        <Defs>
          {edgeNames.map((name) => (
            <LinearGradient key={name} id={`${id}${name}`} {...EDGES[name]}>
              {start}
              {end}
            </LinearGradient>
          ))}
          {cornerNames.map((name) => {
            // Percentages refer to the corner's own bounding box: for leftTop, 100% and 100% is
            // its lower right, where the ring has its centre. With an inner radius of 5 and an
            // outer one of 15, the colour stays full for a third of the way and then fades.
            const [x, y] = CORNERS[name];
            return (
              <RadialGradient key={name} id={`${id}${name}`} cx={x} cy={y} fx={x} fy={y} r="100%">
                {start}
                <Stop offset={fadeStart} stopColor={fill} stopOpacity={opacity} />
                {end}
              </RadialGradient>
            );
          })}
        </Defs>
        {cornerNames.map((name) => (
          <Path key={name} d={corners[name]} fill={`url(#${id}${name})`} />
        ))}
        {edgeNames.map((name) => (
          <Rect key={name} {...edges[name]} fill={`url(#${id}${name})`} />
        ))}
        <Rect {...solid} fill={fill} fillOpacity={opacity} />
        {children}
      </Svg>
    </View>
  );
}
