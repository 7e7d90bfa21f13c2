import { View } from 'react-native';
import { percentOfHeight } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

/** An entry of the feed. */
export default function NotiPlaceholder() {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <View style={[Layout.row, Common.viewContent, Gutters.size20TMargin]}>
      <Media style={[Gutters.size32Diameter, Gutters.size16Radius]} />
      <Fading style={[Layout.fill, Gutters.size16LMargin]}>
        <Line width={percentOfHeight(10)} />
        <Line width={percentOfHeight(11)} />
        <Line width={percentOfHeight(4)} />
      </Fading>
    </View>
  );
}
