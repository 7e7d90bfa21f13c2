/*
 * Draws the notice that `TryAgain` and `NoConnection` share: a stroked sign, the reason, and a
 * fixed line asking for a tap. Those two choose `text`, `sign` and `testID`, while their own
 * caller's `onPress`, `isPart` and `style` pass through them. The whole notice is one touchable,
 * and it keeps no state of its own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import { Path, Svg } from '../shadow/svgShapes';

export interface LoadNoticeProps {
  onPress: () => void;
  /** In a card or a row, which is lower than a page. */
  isPart?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Props extends LoadNoticeProps {
  text: string;
  /** Lines in a square of 24. */
  sign: string;
  testID: string;
}

/** Stands in the place of what is missing: why, and that a press tries again. */
export default function LoadNotice({ text, sign, isPart = false, style, ...others }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The view box stays 24 wide, so the stroke grows with the sign: before `scale`, 1.5 becomes
  // 1.75 at 28 and 2.5 at 40.
  const size = scale(isPart ? 28 : 40);
  // Later styles win: `part` replaces only the paddings of `notice`, and the caller's `style`
  // comes last. `others` carries `onPress` and `testID`.
  return (
    <Touchable style={[styles.notice, isPart && styles.part, style]} {...others}>
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path d={sign} stroke={Colors.lightBlue} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
      <Text style={[Fonts.text16Semi, Fonts.textCenter, isPart ? styles.partText : styles.text]}>{text}</Text>
      <Text style={[Fonts.text14, Fonts.textCenter, { color: Colors.janitor }]}>{t('tap_to_try_again')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: scale(72), paddingHorizontal: percentOfWidth(10) },
  part: { paddingVertical: scale(16), paddingHorizontal: scale(16) },
  text: { marginTop: scale(12), marginBottom: scale(4) },
  partText: { marginTop: scale(8) },
});
