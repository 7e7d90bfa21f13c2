import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

/** A category of tests in the shop. */
function TestCategoryHolder() {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <View
      style={[
        Layout.row,
        Common.backgroundWhite,
        Common.shadowItem,
        Common.marginContent,
        Gutters.size12BMargin,
        Gutters.size8Radius,
        Gutters.size16Padding,
      ]}
    >
      <Fading duration={200} style={Gutters.size85Diameter}>
        <Media style={[Gutters.size85Diameter, Gutters.size4Radius]} />
      </Fading>
      <Fading duration={200} style={[Layout.fill, Gutters.size15LMargin]}>
        <Line width={20} />
        <Line width={40} />
        <Line width={60} />
        <Line width={65} height={30} style={Gutters.size10TMargin} />
      </Fading>
    </View>
  );
}

export default memo(TestCategoryHolder);
