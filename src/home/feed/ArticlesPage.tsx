import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import TryAgain from '../../components/loading/TryAgain';
import ArticleItem from '../../components/rows/ArticleItem';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { actionGetArticles } from '../../core/content/globalSlice';
import type { Article } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppDispatch } from '../../core/store/hooks';
import { keyExtractor } from '../../foundation/formats/lists';
import { useArticlePages } from './useArticlePages';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

const openArticle = ({ id }: Article) => NavigationHelper.navigate('ArticleDetailScreen', { id });

export default function ArticlesPage() {
  const dispatch = useAppDispatch();
  const { rows, loading, isKnown, ...pages } = useArticlePages();
  const reload = () => dispatch(actionGetArticles());

  return (
    <List
      data={loading ? [] : rows}
      renderItem={({ item }) => <ArticleItem item={item} onClickItem={openArticle} />}
      keyExtractor={keyExtractor}
      ListEmptyComponent={loading ? <Placeholders /> : isKnown ? null : <TryAgain onPress={reload} />}
      ListFooterComponent={<ListEnd {...pages} />}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.2}
      onRefresh={reload}
      testID="articles"
    />
  );
}

const Placeholders = () => PLACEHOLDERS.map((place) => <HomePagePlaceholder.ArticleItem key={place} />);
