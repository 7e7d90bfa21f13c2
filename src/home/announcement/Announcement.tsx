/*
 * Shows the offer of free question sessions, with one button to take it and one to decline. Taking
 * it sends an event and then calls `onAccepted`; declining only opens `RejectQuestion` in a full
 * modal, which is handed `onRejected`. While the event is being sent, `isBusy` marks the first
 * button as loading and disables the second, so the two answers don't cross.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import DialogBox from '../../components/layers/DialogBox';
import LayerTitle from '../../components/layers/LayerTitle';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { eventLog } from '../../core/session/endpoints';
import { showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import RejectQuestion from './RejectQuestion';

interface Props {
  onAccepted: () => void;
  /**
   * Not called by the decline button itself, only passed on to the question that it opens.
   */
  onRejected: () => void;
}

export default function Announcement({ onAccepted, onRejected }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { isBusy, run } = useOneAtATime();

  const accept = async () => {
    // Awaited, so the page stays until the event is through; if the call rejects, `onAccepted`
    // isn't reached.
    await eventLog({ event_name: 'RECEIVED_Q_AND_A', create_time: new Date().toISOString(), params: {} });
    onAccepted();
  };

  // `styles.page` stands after `Common.container` so that its paddings win.
  return (
    <DialogBox style={[Common.container, styles.page]}>
      <View style={styles.middle}>
        <Image source={Images.bg_qna_section} style={styles.picture} />
        <LayerTitle style={[Fonts.text20Semi, Fonts.textCenter, styles.title]}>
          {t('booking.congrats_new_qna')}
        </LayerTitle>
        <Text style={[Fonts.text14, Fonts.textDavyGrey, Fonts.textCenter]}>{t('booking.apply_to_every_issued')}</Text>
      </View>
      <Touchable style={Common.button.buttonBottom} onPress={() => run(accept)} loading={isBusy}>
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('booking.receive')}</Text>
      </Touchable>
      <Touchable
        style={[Common.button.buttonOutline, styles.decline]}
        onPress={() => showFullModal(<RejectQuestion onRejected={onRejected} />)}
        disable={isBusy}
      >
        <Text style={[Fonts.text16Semi, Fonts.textBlue]}>{t('booking.no_thank')}</Text>
      </Touchable>
    </DialogBox>
  );
}

/**
 * The page keeps clear of the system's bars through its own paddings. `middle` takes all the
 * height that the buttons leave, which pushes them to the bottom edge.
 */
const styles = StyleSheet.create({
  page: {
    paddingHorizontal: percentOfWidth(5.33),
    paddingTop: Dimens.navBarPaddingTop,
    paddingBottom: Dimens.tabBarPaddingBottom + scale(24),
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: scale(277), height: scale(181) },
  title: { marginTop: scale(30), marginBottom: scale(10) },
  decline: { marginTop: scale(12) },
});
