import { useEffect, useState } from 'react';
import { getIconTraits } from '../../core/reports/endpoints';
import type { TraitIcon } from '../../core/reports/records';
import { responseSuccess } from '../../core/request/reply';
import { useAppSelector } from '../../core/store/hooks';
import { arrayFormat } from '../../foundation/formats/lists';
import { isNewHome } from '../homePage/conditions';

/** The service's pictures of traits; a failed request keeps those that are there. */
export function useTraitIcons(): TraitIcon[] {
  const isNew = useAppSelector(isNewHome);
  const userType = useAppSelector(({ userprofile }) => userprofile.userprofile.user_type);
  const [icons, setIcons] = useState<TraitIcon[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each kind of home page and user has icons of its own
  useEffect(() => {
    let isCurrent = true;
    getIconTraits().then(
      (reply) => {
        if (isCurrent && responseSuccess(reply)) setIcons(arrayFormat(reply?.data));
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [isNew, userType]);

  return icons;
}
