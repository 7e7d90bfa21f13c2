import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { percentOfWidth } from '../../foundation/theme/sizes';
import type { PhotoSource } from '../../platform/photos/types';

interface Props {
  onChoose: (source: PhotoSource) => void;
}

/** The card that asks where the new picture comes from. */
export default function AvatarChoice({ onChoose }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.card}>
      <LayerTitle style={[GlobalStyles.text18Semi, styles.title]}>{t('select_avatar')}</LayerTitle>
      <Touchable style={styles.choice} onPress={() => onChoose('camera')} testID="take-photo">
        <Text style={styles.label}>{t('take_photo')}</Text>
      </Touchable>
      <Touchable style={styles.choice} onPress={() => onChoose('library')} testID="choose-photo">
        <Text style={styles.label}>{t('choose_from_library')}</Text>
      </Touchable>
      <Touchable style={styles.cancel} onPress={dismissPopup}>
        <Text style={styles.cancelLabel}>{t('cancel')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: percentOfWidth(80), padding: 20, paddingBottom: 8 },
  title: { marginBottom: 8 },
  choice: { justifyContent: 'center', minHeight: 48 },
  label: { color: Colors.cyanBlue },
  cancel: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 48, paddingLeft: 20 },
  cancelLabel: { color: Colors.colorGray },
});
