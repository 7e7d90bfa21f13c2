import { Image, ScrollView, StyleSheet } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import CardLayer from '../../../components/layers/CardLayer';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { logEvent } from '../../../foundation/logEvent';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfHeight, scale } from '../../../foundation/theme/sizes';

interface Props {
  visible: boolean;
  closeModal: () => void;
}

/** Explains what leads, adopters and customers are. */
export default function ModalDefinitionLead({ visible, closeModal }: Props) {
  const { t } = useTexts();
  /** By its own button or a press beside the card; Back is no such event. */
  const close = () => {
    closeModal();
    logEvent(`V1_${AnalyticTracking.advocate.CLOSE_MODAL_DEFINITION_LEAD}`);
  };
  return (
    <CardLayer
      isOpen={visible}
      onClose={close}
      onBack={closeModal}
      aria-label={t('affiliate.leads')}
      style={styles.card}
      testID="lead-definition"
    >
      <Touchable style={styles.close} onPress={close} accessibilityLabel={t('close')} testID="close-definition">
        <Image source={Images.IC_CLOSE} style={styles.cross} resizeMode="contain" alt="" />
      </Touchable>
      <ScrollView showsVerticalScrollIndicator={false}>
        <HtmlParagraph htmlContent={t('affiliate.what_is_lead')} />
      </ScrollView>
    </CardLayer>
  );
}

const styles = StyleSheet.create({
  card: { height: percentOfHeight(70), paddingHorizontal: scale(20), paddingBottom: scale(20) },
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
