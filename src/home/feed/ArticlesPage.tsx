import PagedList from '../../components/lists/PagedList';
import ArticleItem from '../../components/rows/ArticleItem';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { useArticles } from '../../core/content/loads';
import type { Article } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

const openArticle = ({ id }: Article) => NavigationHelper.navigate('ArticleDetailScreen', { id });

export default function ArticlesPage() {
  const { t } = useTexts();
  return (
    <PagedList
      list={useArticles()}
      keyOf={({ id }) => id}
      renderRow={(article) => <ArticleItem item={article} onClickItem={openArticle} />}
      empty={t('cart_and_shop.nothing_on_sale')}
      loading={PLACEHOLDERS.map((place) => <HomePagePlaceholder.ArticleItem key={place} />)}
      lines
      toEdge
      testID="articles"
    />
  );
}
