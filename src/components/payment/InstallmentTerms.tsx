/*
 * Lays the terms out as a layer with a bar at the top, a scrolling text and a button for agreeing
 * at the bottom. It keeps no state of its own: the bar's back action and the layer's own both end
 * in `onClose`, the button ends in `onAgree`, and the owner has to stop rendering the page after
 * either. The wording comes from `t`, two of the texts as HTML.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import BottomBar from '../elements/BottomBar';
import Button from '../elements/Button';
import Text from '../elements/Text';
import DialogBox from '../layers/DialogBox';
import Floating from '../layers/Floating';
import { LayerLevel, Level, type LevelNumber } from '../layers/floating';
import LayerTitle from '../layers/LayerTitle';
import NavBar from '../navBar/NavBar';
import HtmlParagraph from '../richText/HtmlParagraph';

interface Props {
  onClose: () => void;
  onAgree: () => void;
}

/** The terms of paying in installments, as a page over all others. */
export default function InstallmentTerms({ onClose, onAgree }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The surrounding layer's level counts when it is higher than `Level.dialog`, so that terms
  // opened from within a higher layer don't end up under it. From a lower one they rise to the
  // dialog level. `Math.max` returns a plain number, hence the cast.
  const level = Math.max(useContext(LayerLevel), Level.dialog) as LevelNumber;
  return (
    <Floating level={level} onBack={onClose}>
      <DialogBox style={styles.page} testID="installment-terms">
        <NavBar title={t('cart_and_shop.terms_conditions')} customBackAction={onClose} />
        <ScrollView contentContainerStyle={styles.content}>
          <LayerTitle style={[Fonts.text24Semi, styles.title]}>{t('cart_and_shop.terms_conditions')}</LayerTitle>
          <HtmlParagraph htmlContent={t('cart_and_shop.terms_conditions_detail')} />
          <Text style={[Fonts.text20Semi, styles.section]}>{`${t('cart_and_shop.note')}:`}</Text>
          <HtmlParagraph htmlContent={t('cart_and_shop.terms_conditions_note')} />
          <Text style={[Fonts.text16Semi, styles.last]}>{t('cart_and_shop.customers_only_need_pay')}</Text>
        </ScrollView>
        <BottomBar>
          <Button title={t('cart_and_shop.accept_terms_conditions')} onPress={onAgree} testID="accept-installment" />
        </BottomBar>
      </DialogBox>
    </Floating>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(28) },
  title: { marginTop: scale(8), marginBottom: scale(12) },
  section: { marginTop: scale(28), marginBottom: scale(12) },
  last: { marginTop: scale(20), lineHeight: scale(24) },
});
