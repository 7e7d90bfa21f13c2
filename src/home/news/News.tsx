import { StyleSheet, View } from 'react-native';
import TryAgain from '../../components/loading/TryAgain';
import ArticleItem from '../../components/rows/ArticleItem';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { actionGetArticles } from '../../core/content/globalSlice';
import type { Article } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import CardTitle from '../cardParts/CardTitle';

const SHOWN = 3;

const openArticle = ({ id }: Article) => NavigationHelper.navigate('ArticleDetailScreen', { id });

/** The newest articles. */
export default function News() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { data, loading } = useAppSelector(({ global }) => global.articles);
  const articles = arrayFormat(data.data).slice(0, SHOWN);

  return (
    <View style={styles.section}>
      <CardTitle
        title={t('homepage.news')}
        onViewAll={() => NavigationHelper.navigate('TabFeeds', { goArticle: true })}
      />
      {articles.map((article) => (
        <ArticleItem key={article.id} item={article} onClickItem={openArticle} />
      ))}
      {loading &&
        !articles.length &&
        Array.from({ length: SHOWN }, (_, index) => <HomePagePlaceholder.ArticleItem key={index} />)}
      {!loading && !data.meta && <TryAgain isPart onPress={() => dispatch(actionGetArticles())} />}
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: scale(20) } });
