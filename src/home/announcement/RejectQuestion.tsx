import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import { questionsDeclined } from '../../core/booking/confirmed';
import { rejectQnA } from '../../core/booking/endpoints';
import { getBookings } from '../../core/booking/loads';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { writeAndLook } from '../../core/request/writeAndLook';
import { useAppSelector } from '../../core/store/hooks';
import { dismissPopup, showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Asks once more, since declined sessions don't come back by themselves. */
export default function RejectQuestion({ onRejected }: { onRejected: () => void }) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const userId = useAppSelector(({ userprofile }) => userprofile.userprofile.id);
  const { isBusy, run } = useOneAtATime();

  const reject = async () => {
    const { is, text } = await writeAndLook(rejectQnA(userId ?? ''), async () => {
      const left = await getBookings();
      return left && !left.available_q_and_a?.length;
    });
    if (is !== 'accepted') return text && showAlert('', text);
    questionsDeclined();
    onRejected();
    dismissPopup();
  };

  return (
    <View style={styles.card}>
      <LayerTitle style={[Fonts.text16Bold, Fonts.textCenter]}>{t('booking.sure_you_dont_want_receive')}</LayerTitle>
      <Text style={[Fonts.text14, Fonts.textCenter, styles.text]}>{t('booking.in_case_you_change_your_mind')}</Text>
      <View style={styles.buttons}>
        <Touchable
          style={[Common.button.buttonOutline, styles.button]}
          onPress={() => run(reject)}
          loading={isBusy}
          spinColor={Colors.lightBlue}
        >
          <Text style={[Fonts.text14Semi, Fonts.textBlue]}>{t('booking.im_sure')}</Text>
        </Touchable>
        <Touchable style={[Common.button.buttonBottom, styles.button]} onPress={dismissPopup}>
          <Text style={[Fonts.text14Semi, Fonts.textWhite]}>{t('close')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20) },
  text: { marginTop: scale(10), marginBottom: scale(20) },
  buttons: { flexDirection: 'row', gap: scale(12) },
  button: { flex: 1, height: scale(44) },
});
