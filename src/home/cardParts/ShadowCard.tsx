import type { ShadowViewProps } from '../../components/shadow/ShadowView';
import ShadowView from '../../components/shadow/ShadowView';
import { Colors } from '../../foundation/theme/Colors';
import { useTheme } from '../../foundation/theme/useTheme';

/** A white card of a given size between soft blue shadows. */
export default function ShadowCard(
  props: Pick<ShadowViewProps, 'width' | 'height' | 'style' | 'containerStyle' | 'children'>,
) {
  const { Common } = useTheme();
  return (
    <ShadowView
      color="#2b73b3"
      backgroundColor={Colors.white}
      borderRadius={10}
      customLightShadow={Common.shadowBlue}
      customDarkShadow={Common.shadowBlue}
      {...props}
    />
  );
}
