import { StyleSheet, View } from 'react-native';
import AvailableCard from '../../booking/cards/AvailableCard';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import DialogBox from '../../components/layers/DialogBox';
import LayerTitle from '../../components/layers/LayerTitle';
import type { BookableProfile } from '../../core/booking/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  listAvailable: readonly BookableProfile[];
  listAvailableQnA: readonly BookableProfile[];
  /** Where the same card stands on the page beneath. */
  cardTop: number;
  onBook: () => void;
  onClose: () => void;
}

/** Shows the card of the home page where the sessions are booked from now on. */
export default function QuickBook({ listAvailable, listAvailableQnA, cardTop, onBook, onClose }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();

  return (
    <DialogBox style={[StyleSheet.absoluteFill, Common.backgroundBlack70, styles.page, { paddingTop: cardTop }]}>
      <AvailableCard
        listAvailable={listAvailable}
        listAvailableQnA={listAvailableQnA}
        onPress={onBook}
        containerItem={styles.card}
      />
      <View style={styles.hint}>
        <SvgIcon name="icon_arrow_down" width={25} style={styles.upwards} />
        <LayerTitle style={[Fonts.text16Semi, Fonts.textWhite, Fonts.textCenter, styles.text]}>
          {t('booking.you_can_quickly_book')}
        </LayerTitle>
        <Touchable style={[Common.button.buttonOutline, Common.borderWhite, styles.button]} onPress={onClose}>
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('booking.got_it')}</Text>
        </Touchable>
      </View>
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  card: { marginBottom: 15 },
  hint: {
    alignItems: 'center',
    width: percentOfWidth(89.33),
    padding: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.textBlack,
  },
  upwards: { transform: [{ rotate: '180deg' }] },
  text: { marginTop: scale(10), marginBottom: scale(24) },
  button: { height: scale(44), paddingHorizontal: scale(40) },
});
