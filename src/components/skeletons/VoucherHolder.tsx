import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

/** A voucher in a list. */
function VoucherHolder() {
  const { Common, Gutters, Layout } = useTheme();
  return (
    <View
      style={[
        Layout.row,
        Common.backgroundWhite,
        Common.shadowItem,
        Common.marginContent,
        Gutters.size15TMargin,
        Gutters.size8Radius,
        Gutters.size16Padding,
      ]}
    >
      <Fading duration={200} style={Gutters.size50Diameter}>
        <Media style={[Gutters.size50Diameter, Gutters.size25Radius]} />
      </Fading>
      <Fading duration={200} style={[Layout.fill, Gutters.size15LMargin]}>
        <Line width={20} />
        <Line width={40} />
        <Line width={60} />
      </Fading>
    </View>
  );
}

export default memo(VoucherHolder);
