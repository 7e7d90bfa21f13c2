import { Image, StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import CardLayer from '../../../components/layers/CardLayer';
import LayerTitle from '../../../components/layers/LayerTitle';
import { useAppSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  visible: boolean;
  /** Called with false. */
  setShowModal: (isVisible: boolean) => void;
}

/** Says that something is closed in the mode that is on. */
export default function ModalNotAccessibleSupport({ visible, setShowModal }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isSupporter = useAppSelector(({ advocate }) => advocate.affiliate.geneLeadMode);

  const close = () => setShowModal(false);
  return (
    <CardLayer isOpen={visible} onClose={close} role="alertdialog" style={styles.card} testID="not-accessible">
      <Image source={Images.IC_FEEDBACK_ERROR} style={styles.sign} resizeMode="contain" alt="" />
      <LayerTitle style={[Fonts.text16, Fonts.textCenter]}>
        {t(isSupporter ? 'affiliate.feature_not_accessible' : 'affiliate.feature_advocate_only')}
      </LayerTitle>
      <Button kind="link" title={t('ok')} onPress={close} style={styles.button} testID="not-accessible-ok" />
    </CardLayer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: percentOfWidth(75),
    paddingTop: scale(28),
    paddingBottom: scale(8),
    paddingHorizontal: scale(20),
  },
  sign: { alignSelf: 'center', width: scale(72), height: scale(72), marginBottom: scale(20) },
  button: { marginTop: scale(8) },
});
