import { getIconTraits } from '../../core/reports/endpoints';
import type { TraitIcon } from '../../core/reports/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { isHomeReady, isNewHome } from '../homePage/conditions';

/** The service's pictures of traits: each kind of home page and user has its own. */
export function useTraitIcons(): TraitIcon[] {
  const isNew = useAppSelector(isNewHome);
  const userType = useAppSelector(({ userprofile }) => userprofile.userprofile.user_type);
  // They stand below all cards
  const isReady = useAppSelector(isHomeReady);
  return arrayFormat(useLoaded([isNew, userType], async () => bodyOf(await getIconTraits()), isReady).content);
}
