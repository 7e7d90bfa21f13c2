import { useAppSelector } from '../core/store/hooks';
import { useTexts } from '../foundation/texts/useTexts';
import type { TabItem } from './tabItems';

/** What a tab is called, in the bar and as the name of the window. */
export function useTabTitle(tab: TabItem | undefined): string | undefined {
  const { t, tServer } = useTexts();
  const isReviewer = useAppSelector(({ userprofile }) => userprofile.userprofile.mobile_app_reviewer);
  // Only the reviewers of the app stores read of services
  return tab && (tab.title === 'TabShop' && !isReviewer ? tServer('Shop') : t(tab.title));
}
