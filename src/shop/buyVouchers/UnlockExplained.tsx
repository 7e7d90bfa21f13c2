import { StyleSheet } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import Text from '../../components/elements/Text';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  isOpen: boolean;
  onClose: () => void;
}

/** What unlocking is, and how it differs from a new purchase. */
export default function UnlockExplained({ isOpen, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const question = [Fonts.text16Bold, Fonts.textCenter, styles.question];
  const answer = [Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.answer];
  return (
    <Dialog
      isOpen={isOpen}
      title={t('cart_and_shop.unlock_a_service')}
      onClose={onClose}
      buttons={[{ kind: 'link', title: t('close'), onPress: onClose }]}
    >
      <Text style={question}>{t('cart_and_shop.what_is_unlock')}</Text>
      <Text style={answer}>{t('cart_and_shop.unlocking_a_service')}</Text>
      <Text style={question}>{t('cart_and_shop.difference_unlock_and_purchase')}</Text>
      <Text style={answer}>{t('cart_and_shop.aside_from_lower_price')}</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: scale(12) },
  answer: { marginTop: scale(4), lineHeight: scale(24) },
});
