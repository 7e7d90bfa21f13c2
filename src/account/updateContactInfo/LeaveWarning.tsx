import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  onStay: () => void;
  onLeave: () => void;
}

/** Tells what the user misses without a number and an address. */
export default function LeaveWarning({ onStay, onLeave }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Floating level={Level.dialog} onBack={onStay}>
      <View style={styles.window}>
        <Touchable
          accessible={false}
          focusable={false}
          activeOpacity={1}
          style={[StyleSheet.absoluteFill, styles.dim]}
          onPress={onStay}
          testID="warning-backdrop"
        />
        <View style={styles.card} role="alertdialog" aria-label={t('warning')} aria-modal>
          <Text style={Fonts.text20Semi}>{t('warning')}</Text>
          <Text style={[Fonts.text16, styles.text]}>{t('Tessaron_would_not')}</Text>
          <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={onStay}>
            <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('update_contact_info')}</Text>
          </Touchable>
          <Touchable style={[Common.button.buttonOutline, styles.button, styles.white]} onPress={onLeave}>
            <Text style={[Fonts.text16Semi, Fonts.textlightBlue]}>{t('i_ll_udpate')}</Text>
          </Touchable>
        </View>
      </View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', padding: 20 },
  dim: { backgroundColor: Colors.lightFade },
  card: { alignItems: 'center', padding: 20, borderRadius: 10, backgroundColor: Colors.white },
  text: { marginTop: 12, marginBottom: 12, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
  white: { backgroundColor: Colors.white },
});
