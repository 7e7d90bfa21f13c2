import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  text?: TextKey;
  style?: StyleProp<ViewStyle>;
}

/** Ends a row of reports or samples: all of them stand in the tab of profiles. */
export default function ProfilesTile({ text = 'homepage.go_to_profile', style }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable
      style={[styles.tile, style]}
      onPress={() => NavigationHelper.navigate('TabProfiles')}
      eventName={AnalyticTracking.home.CLICK_PROFILE_SCREEN}
    >
      <Text style={[Fonts.text14Semi, Fonts.textBlue, styles.text]}>{t(text)}</Text>
      <Image source={Images.BT_ARROW_RIGHT} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: percentOfWidth(37.33), alignItems: 'center', justifyContent: 'center' },
  text: { marginBottom: scale(8) },
});
