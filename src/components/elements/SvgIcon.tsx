import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { iconBoxes, type SvgIconName, Svgxmls } from '../../foundation/theme/Svgxmls';

interface Props {
  name: SvgIconName;
  width: number;
  /** Follows from the width when it is left out. */
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** An icon of the `Svgxmls` table, sharp at any size. */
export default function SvgIcon({ name, width, height, style }: Props) {
  const [boxWidth, boxHeight] = iconBoxes[name];
  return (
    <SvgXml
      xml={`<svg viewBox="0 0 ${boxWidth} ${boxHeight}" fill="none">${Svgxmls[name]}</svg>`}
      width={width}
      height={height ?? (width * boxHeight) / boxWidth}
      style={style}
    />
  );
}
