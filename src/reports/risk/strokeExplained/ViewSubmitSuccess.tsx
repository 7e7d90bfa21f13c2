import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import LayerTitle from '../../../components/layers/LayerTitle';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  /** Absent: the template has none for these answers. */
  result: { ICON?: string } | undefined;
  onClose: () => void;
}

/** What the answers of the self-test lead to. */
export default function ViewSubmitSuccess({ result, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const text = useTemplate(result).text('NAME_');
  return (
    <Floating level={Level.dialog} onBack={onClose}>
      <DialogBox style={styles.page} testID="quiz-result">
        <Touchable style={styles.close} onPress={onClose} accessibilityLabel={t('close')}>
          <Image source={Images.IC_BTN_CLOSE} style={styles.cross} resizeMode="contain" />
        </Touchable>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {result?.ICON && <Picture source={assetAddress('risk-core-report', result.ICON)} style={styles.sign} />}
          <LayerTitle style={[Fonts.text20Semi, styles.title]}>{t('test_report.result')}</LayerTitle>
          {text ? (
            <HtmlParagraph htmlContent={text} />
          ) : (
            <Text style={Fonts.text16}>{t('test_report.not_available')}</Text>
          )}
        </ScrollView>
        <View style={styles.bottom}>
          <Button title={t('test_report.back_to_report')} onPress={onClose} testID="back-to-report" />
        </View>
      </DialogBox>
    </Floating>
  );
}

const SIDE = percentOfWidth(5);
const CLOSE = scale(50);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Dimens.navBarPaddingTop + scale(10), backgroundColor: Colors.white },
  close: { width: CLOSE, height: CLOSE, marginLeft: SIDE - scale(13), alignItems: 'center', justifyContent: 'center' },
  cross: { width: scale(24), height: scale(24) },
  scroll: { flex: 1 },
  content: { paddingTop: scale(25), paddingHorizontal: SIDE, paddingBottom: scale(20) },
  sign: { width: scale(60), height: scale(60) },
  title: { marginVertical: scale(6) },
  bottom: { paddingHorizontal: SIDE, paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
});
