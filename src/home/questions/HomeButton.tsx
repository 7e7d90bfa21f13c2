import { Image, StyleSheet } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** Leads from the questions to the home page. */
export default function HomeButton({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  return (
    <Touchable style={styles.button} onPress={onPress} aria-label={t('survey.back_to_homepage')} testID="go-home">
      <Image source={Images.IC_TAB_HOME_ACTIVE} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: scale(52), paddingHorizontal: scale(20) },
  picture: { width: scale(25), height: scale(25) },
});
