import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import { isAffiliateMode, isPaymentActive, mayUse } from '../session/access';
import type { RootState } from './rootReducer';

export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
export const useAppDispatch = useDispatch;

/** Follows the configuration, which arrives after the first screens are drawn. */
export const useCanAccessFeature = (code: number): boolean => useAppSelector(mayUse(code));

export const useAffiliateMode = (): boolean => useAppSelector(isAffiliateMode);

export const useActivePayment = (): boolean => useAppSelector(isPaymentActive);
