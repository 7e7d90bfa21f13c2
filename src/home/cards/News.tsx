import { StyleSheet, View } from 'react-native';
import TryAgain from '../../components/loading/TryAgain';
import ArticleItem from '../../components/rows/ArticleItem';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useArticles } from '../../core/content/loads';
import type { Article } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import CardTitle from '../cardParts/CardTitle';

const SHOWN = 3;

const openArticle = ({ id }: Article) => NavigationHelper.navigate('ArticleDetailScreen', { id });

/** The newest articles. */
export default function News() {
  const { t } = useTexts();
  const { rows, isLoading, hasFailed, reload } = useArticles();

  if (!rows.length && !isLoading && !hasFailed) return null;
  return (
    <View style={styles.section}>
      <CardTitle
        title={t('homepage.news')}
        onViewAll={() => NavigationHelper.navigate('TabFeeds', { goArticle: true })}
      />
      {rows.slice(0, SHOWN).map((article, index) => (
        <View key={article.id}>
          {index > 0 && <View style={styles.line} />}
          <ArticleItem item={article} onClickItem={openArticle} />
        </View>
      ))}
      {isLoading && Array.from({ length: SHOWN }, (_, index) => <HomePagePlaceholder.ArticleItem key={index} />)}
      {hasFailed && <TryAgain isPart onPress={reload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(20) },
  line: { height: 1, marginHorizontal: percentOfWidth(5.33), backgroundColor: Colors.whisperGrey },
});
