/*
 * Thanks for a request that went through: a picture, a title, a sentence and a button that calls
 * onClose. PickUpCard shows it as a full modal and passes dismissPopup as onClose.
 */
import { Image, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import LayerTitle from '../../components/layers/LayerTitle';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Somebody will come for the samples. It stands in the popup, since the card has gone by then. */
export default function PickUpSent({ onClose }: { onClose: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The empty alt marks the picture as mere decoration, since the title already says what
  // happened.
  return (
    <View style={styles.card}>
      <Image source={Images.IC_CREATE_SUCCESSFUL} style={styles.drawing} resizeMode="contain" alt="" />
      <LayerTitle style={[Fonts.text20Semi, Fonts.textCenter]}>{t('homepage.request_successfully')}</LayerTitle>
      <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>
        {t('homepage.tessaron_will_come_to_take')}
      </Text>
      <Button title={t('ok')} onPress={onClose} />
    </View>
  );
}

/**
 * The picture is centred by itself, and its box has a fixed shape into which contain fits it
 * uncut.
 */
const styles = StyleSheet.create({
  card: { padding: scale(20) },
  drawing: { alignSelf: 'center', width: scale(200), height: scale(160), marginBottom: scale(16) },
  text: { marginTop: scale(12), marginBottom: scale(24) },
});
