import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { Path, Svg } from '../shadow/svgShapes';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what could not be loaded. */
export default function TryAgain({ onPress, style }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={[styles.notice, style]} onPress={onPress} testID="try-again">
      <Svg width={scale(40)} height={scale(40)} viewBox="0 0 24 24" fill="none">
        <Path
          d="M20 11a8.1 8.1 0 0 0 -15.5 -2m-.5 -4v4h4M4 13a8.1 8.1 0 0 0 15.5 2m.5 4v-4h-4"
          stroke={Colors.lightBlue}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      <Text style={[Fonts.text16Semi, Fonts.textCenter, styles.text]}>{t('have_error')}</Text>
      <Text style={[Fonts.text14, Fonts.textCenter, Fonts.textBlue]}>{t('tap_to_try_again')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: scale(72), paddingHorizontal: percentOfWidth(10) },
  text: { marginTop: scale(12), marginBottom: scale(4) },
});
