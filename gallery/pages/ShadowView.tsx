/*
 * Shows the shadowed box in the looks it can take: as a card, as a round button, with the theme's
 * own shadows, without any properties, and sunken, concave, convex or flat. Sizes are given partly
 * as a share of the screen width and partly as fixed numbers, and several boxes leave them out, so
 * that the component's own defaults show.
 */
import { StyleSheet } from 'react-native';
import Text from '../../src/components/elements/Text';
import ShadowView from '../../src/components/shadow/ShadowView';
import { Colors } from '../../src/foundation/theme/Colors';
import { percentOfWidth, scale } from '../../src/foundation/theme/sizes';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

/**
 * Used for the light and the dark shadow alike, so both sides of a card are equally strong.
 */
const FAINT = { opacity: 0.1 };
const STRONG = { opacity: 0.3 };

export default function ShadowViewPage() {
  const { Common, Fonts, Gutters } = useTheme();
  // The theme's padding and the local border are put together here because both cards with text
  // use the same face.
  const face = [Gutters.size16Padding, styles.face];

  // Blue for the light shadow and orange for the dark one make it plain which side each falls on.
  // The round button is 35 wide with a radius of 18, just over half its width, which closes it to
  // a circle. A box with fewer properties must still draw, down to the one that gets none.
  return (
    <States>
      <State name="Card of the home page">
        <ShadowView
          color="#2b73b3"
          backgroundColor={Colors.white}
          width={percentOfWidth(76)}
          height={percentOfWidth(26.67)}
          borderRadius={10}
          customLightShadow={FAINT}
          customDarkShadow={FAINT}
          containerStyle={face}
        >
          <Text style={Fonts.text14Semi}>Nguyễn Thị Hồng Phượng</Text>
          <Text style={Fonts.text12}>Báo cáo đã có</Text>
        </ShadowView>
      </State>
      <State name="Green, stronger">
        <ShadowView
          color="#69bf58"
          backgroundColor={Colors.white}
          width={percentOfWidth(89)}
          height={scale(92)}
          borderRadius={10}
          customLightShadow={STRONG}
          customDarkShadow={STRONG}
          containerStyle={face}
        >
          <Text style={Fonts.text14Semi}>Vitamin B12</Text>
        </ShadowView>
      </State>
      <State name="The theme's blue and orange">
        <ShadowView
          backgroundColor={Colors.white}
          width={200}
          height={60}
          customLightShadow={Common.shadowBlue}
          customDarkShadow={Common.shadowOrange}
        />
      </State>
      <State name="Round button">
        <ShadowView
          color="#98c0e3"
          backgroundColor={Colors.white}
          width={35}
          height={35}
          borderRadius={18}
          customLightShadow={Common.shadowColor}
          customDarkShadow={Common.shadowColor}
        />
      </State>
      <State name="Without properties">
        <ShadowView />
      </State>
      <State name="Small corners">
        <ShadowView color="#2b73b3" backgroundColor="#2b73b3" borderRadius={3} />
      </State>
      <State name="Sunken, concave, convex, without shadow">
        <ShadowView color="#98c0e3" backgroundColor="#98c0e3" inset height={60} />
        <ShadowView color="#2b73b3" concave height={60} borderRadius={10} style={Gutters.size16TMargin} />
        <ShadowView color="#2b73b3" convex height={60} borderRadius={10} style={Gutters.size16TMargin} />
        <ShadowView color="#2b73b3" noShadow height={60} style={Gutters.size16TMargin} />
      </State>
    </States>
  );
}

const styles = StyleSheet.create({ face: { borderWidth: 0.5, borderColor: '#e2edfa', justifyContent: 'center' } });
