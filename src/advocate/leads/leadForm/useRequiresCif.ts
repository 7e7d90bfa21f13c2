import { useAppSelector } from '../../../core/store/hooks';

/** Partner banks know their customers by a number of their own. */
export const useRequiresCif = (): boolean =>
  useAppSelector(({ userprofile }) =>
    Boolean(userprofile.userprofile.affiliator?.organization?.required_fields?.includes('customer_cif')),
  );
