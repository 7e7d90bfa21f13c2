import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Media } from './blocks';

interface Props {
  /** Size and corners of the picture. */
  picture: ViewStyle[];
  style?: StyleProp<ViewStyle>;
  /** The lines beside the picture. */
  children: ReactNode;
}

/** A card of a list, with its picture before its words. */
export default function CardHolder({ picture, style, children }: Props) {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <View
      style={[
        Layout.row,
        Common.backgroundWhite,
        Common.shadowItem,
        Common.marginContent,
        Gutters.size8Radius,
        Gutters.size16Padding,
        style,
      ]}
    >
      <Fading duration={200} style={picture[0]}>
        <Media style={picture} />
      </Fading>
      <Fading duration={200} style={[Layout.fill, Gutters.size15LMargin]}>
        {children}
      </Fading>
    </View>
  );
}
