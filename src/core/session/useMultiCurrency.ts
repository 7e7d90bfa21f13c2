import { Currency } from '../../foundation/prices';
import { useAppSelector } from '../store/hooks';
import type { RootState } from '../store/rootReducer';

/** The currency in which prices are shown: the user's choice, else the service's default. */
export const selectCurrency = ({ app, insist }: Pick<RootState, 'app' | 'insist'>): string =>
  app.currency || insist.currencyConfigs.find((config) => config.is_default)?.code || Currency.VND;

export const useMultiCurrency = (): string => useAppSelector(selectCurrency);
