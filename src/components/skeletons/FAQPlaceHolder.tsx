import { View } from 'react-native';
import { percentOfHeight } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line } from './blocks';

/** A question of the help pages. */
export default function FAQPlaceHolder() {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <View style={[Layout.row, Common.viewContent, Gutters.size20TMargin]}>
      <Fading style={[Layout.fill, Gutters.size16LMargin]}>
        <Line width={percentOfHeight(10)} />
        <Line width={percentOfHeight(11)} />
        <Line width={percentOfHeight(4)} />
      </Fading>
    </View>
  );
}
