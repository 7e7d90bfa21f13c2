import { Animated, Image, StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import Backdrop from '../../../components/layers/Backdrop';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import LayerTitle from '../../../components/layers/LayerTitle';
import { useFade } from '../../../components/motion';
import { useAppSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  visible: boolean;
  /** In place of the sentence that fits the mode. */
  title?: string;
  /** Called with false. */
  setShowModal: (isVisible: boolean) => void;
}

/** Says that something is closed in the mode that is on. */
export default function ModalNotAccessibaleSupport({ visible, title, setShowModal }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isSupporter = useAppSelector(({ advocate }) => advocate.affiliate.geneLeadMode);
  const { opacity, isPresent } = useFade(visible);
  if (!isPresent) return null;

  const close = () => setShowModal(false);
  const text = title || t(isSupporter ? 'affiliate.feature_not_accessible' : 'affiliate.feature_advocate_only');
  return (
    <Floating level={Level.dialog} isLeaving={!visible} onBack={close}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}
        pointerEvents={visible ? 'auto' : 'none'}
      >
        <Backdrop onPress={close} />
        <DialogBox role="alertdialog" style={styles.card} testID="not-accessible">
          <Image source={Images.IC_FEEDBACK_ERROR} style={styles.sign} resizeMode="contain" alt="" />
          <LayerTitle style={[Fonts.text16, Fonts.textCenter]}>{text}</LayerTitle>
          <Button kind="link" title={t('ok')} onPress={close} style={styles.button} testID="not-accessible-ok" />
        </DialogBox>
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightFade },
  card: {
    width: percentOfWidth(75),
    paddingTop: scale(28),
    paddingBottom: scale(8),
    paddingHorizontal: scale(20),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  sign: { alignSelf: 'center', width: scale(72), height: scale(72), marginBottom: scale(20) },
  button: { marginTop: scale(8) },
});
