import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import { sitePage } from '../../core/content/sitePages';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** What whoever buys agrees to. */
export default function TermsAndPolicy() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const language = useLanguage();

  const link = (words: string, page: 'terms' | 'privacy') => (
    <Text
      role="link"
      style={[Fonts.text14, styles.link]}
      onPress={() => NavigationHelper.navigate('WVScreen', { id: sitePage(page, language) })}
    >
      {words}
    </Text>
  );
  return (
    <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.text]}>
      {t('term_prchasing')}
      {link(t('terms_of_service'), 'terms')}
      {t('and')}
      {link(t('privacy_policy_1'), 'privacy')}
      {t('of_tessaron')}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: scale(22) },
  link: { color: Colors.janitor, textDecorationLine: 'underline' },
});
