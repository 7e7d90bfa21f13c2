/*
 * Shows a draggable call button for an organisation that has a hotline, and nothing otherwise. The
 * number comes from the user profile in the store, so the button appears, changes or goes as the
 * profile does. Dragging, hiding and leaning are left to the floating button around it; this code
 * supplies the starting place, the picture with its label, and the call that a tap makes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet } from 'react-native';
import { useAppSelector } from '../../core/store/hooks';
import { callPhone } from '../../foundation/callPhone';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Fonts } from '../../foundation/theme/Fonts';
import { Images } from '../../foundation/theme/Images';
import { phone } from '../../foundation/theme/phone';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import FloatingButton from './FloatingButton';
import LeaningSign from './LeaningSign';

const { screenWidth, screenHeight, tabBarHeight, tabBarPaddingBottom } = Dimens;
/**
 * A platform other than the two named falls back to 82. The number is scaled below before it is
 * subtracted.
 */
const ABOVE_TABS = { ios: 70, android: 110 }[phone.os] ?? 82;
const START = {
  x: screenWidth - scale(90),
  y: screenHeight - tabBarHeight - tabBarPaddingBottom - scale(ABOVE_TABS),
};

/** Floats over all screens of an advocate: a tap calls the hotline of the organisation, where it has one. */
export default function FloatingCallGene() {
  const organization = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.organization);
  const hotline = organization?.hotline;
  // A missing affiliator, a missing organisation and an empty hotline all end here. Below this
  // line both hotline and organization are known to exist.
  if (!hotline) return null;

  return (
    <FloatingButton
      {...START}
      onShortPressRelease={() => callPhone(hotline)}
      accessibilityLabel={[hotline, organization.hotline_text].filter(Boolean).join(' ')}
      testID="button-call"
      leaning={<LeaningSign />}
    >
      <Image source={Images.icon_call} style={styles.button} />
      <LinearGradient colors={['#7CA7F4', Colors.lightBlue]} style={styles.label}>
        <Text style={[styles.text, styles.number]}>{hotline}</Text>
        {organization.hotline_text ? <Text style={styles.text}>{organization.hotline_text}</Text> : null}
      </LinearGradient>
    </FloatingButton>
  );
}

/**
 * The negative top margin pulls the label up over the lower part of the picture, so changing the
 * picture's size shifts how much of it is covered.
 */
const styles = StyleSheet.create({
  button: { width: scale(60), height: scale(60), alignSelf: 'center' },
  label: {
    marginTop: -scale(18),
    alignItems: 'center',
    paddingHorizontal: scale(8),
    paddingVertical: scale(3),
    borderRadius: scale(8),
  },
  text: { paddingTop: 0, color: Colors.white, fontSize: scale(8) },
  number: { fontFamily: Fonts.SEMI_BOLD_FONT, fontSize: scale(12) },
});
