import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { ShopService } from '../../core/shop/records';
import { useAppSelector } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  item: Partial<ShopService>;
  /** Told before the page opens. */
  onOpen?: () => void;
}

/** The page of the web site, by language. */
const pages: Readonly<Record<string, string>> = { vi: '20302', 'zh-CN': '20303' };

/** What a gene test can't tell: stands below each health test. */
export default function HealthDisclaimer({ item, onOpen }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const language = useAppSelector(({ app }) => app.language);
  if (!item.product_categories?.some(({ code }) => code === 'health')) return null;

  const open = () => {
    onOpen?.();
    NavigationHelper.navigate('WVScreen', { id: pages[language] ?? '20301' });
  };
  return (
    <View style={styles.box}>
      <Text style={[Fonts.text14, styles.text]}>
        {t('policy.gene_testing_is')}
        <Text role="link" style={[Fonts.text14Semi, styles.link]} onPress={open} testID="link-disclaimer">
          {t('policy.tessaron_disclaimer')}
        </Text>
        {'.'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: scale(24), padding: scale(12), borderRadius: scale(8), backgroundColor: Colors.honeydew },
  text: { lineHeight: scale(22) },
  link: { color: Colors.darkCornflowerBlue },
});
