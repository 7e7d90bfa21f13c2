import { NavigationHelper } from './NavigationHelper';

it('the compiler refuses names that are no routes, and calls without what a route needs', () => {
  const { navigate, push } = NavigationHelper;
  const isArticle = Boolean(Date.now());
  // @ts-expect-error misspelt
  navigate('HelpScren');
  // @ts-expect-error without the article's id
  navigate('ArticleDetailScreen');
  // @ts-expect-error under another name
  push('ArticleDetailScreen', { article: 1 });
  // @ts-expect-error suits only one of the two
  navigate(isArticle ? 'ArticleDetailScreen' : 'HelpDetailScreen', { id: 1 });
  navigate('ArticleDetailScreen', { id: 1 });
  navigate(isArticle ? 'HelpScreen' : 'ContactScreen');
});
