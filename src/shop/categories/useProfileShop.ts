import { usePersonShop } from '../../core/shop/loads';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';

/** The shop as it sells to the chosen person. */
export function useProfileShop(isWanted = true) {
  const person = useAppSelector(({ shop }) => shop.shoppingProfile.select_profile?.id);
  const { content, isLoading, ...load } = usePersonShop(isWanted ? person : undefined);
  return {
    ...load,
    person,
    categories: arrayFormat(content?.results),
    highlights: arrayFormat(content?.highlight_results),
    // Nothing is on its way before somebody is chosen
    isLoading: isWanted && person !== undefined && isLoading,
  };
}
