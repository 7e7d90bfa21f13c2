import { Animated, Image, ScrollView, StyleSheet } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import Backdrop from '../../../components/layers/Backdrop';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import { useFade } from '../../../components/motion';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { logEvent } from '../../../foundation/logEvent';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfHeight, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  visible: boolean;
  closeModal: () => void;
}

/** Explains what leads, adopters and customers are. */
export default function ModalDefinitionLead({ visible, closeModal }: Props) {
  const { t } = useTexts();
  const { Common } = useTheme();
  const { opacity, isPresent } = useFade(visible);
  if (!isPresent) return null;

  const close = () => {
    closeModal();
    logEvent(`V1_${AnalyticTracking.advocate.CLOSE_MODAL_DEFINITION_LEAD}`);
  };
  return (
    <Floating level={Level.dialog} isLeaving={!visible} onBack={closeModal}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}
        pointerEvents={visible ? 'auto' : 'none'}
      >
        <Backdrop onPress={close} testID="definition-backdrop" />
        <DialogBox aria-label={t('affiliate.leads')} style={[Common.modalCard, styles.card]} testID="lead-definition">
          <Touchable style={styles.close} onPress={close} accessibilityLabel={t('close')} testID="close-definition">
            <Image source={Images.IC_CLOSE} style={styles.cross} resizeMode="contain" alt="" />
          </Touchable>
          <ScrollView showsVerticalScrollIndicator={false}>
            <HtmlParagraph htmlContent={t('affiliate.what_is_lead')} />
          </ScrollView>
        </DialogBox>
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightFade },
  card: { height: percentOfHeight(70), paddingTop: 0 },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(44),
    height: scale(44),
    marginRight: -scale(14),
  },
  cross: { width: scale(14), height: scale(14) },
});
