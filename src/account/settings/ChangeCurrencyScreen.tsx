/*
 * Lists the configured currencies that this client can name and hands them to a ChoicePage. The
 * code picked there is dispatched to the store.
 */
import { changeCurrencyAction } from '../../core/session/appSlice';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import ChoicePage from '../ChoicePage';

export default function ChangeCurrencyScreen() {
  const { t } = useTexts();
  const { getCurrency } = useFormats();
  const dispatch = useAppDispatch();
  const current = useMultiCurrency();
  // The filter pairs a looked-up currency with its config by place, so the map before it must keep
  // order and length. An entry that comes back under another code than the one asked for is
  // dropped.
  const configs = useAppSelector(({ insist }) => insist.currencyConfigs);
  // The service may sell in more currencies than this client knows by name
  const known = configs.map(({ code }) => getCurrency(code)).filter(({ code }, place) => code === configs[place]?.code);

  return (
    <ChoicePage
      heading={t('select_currency')}
      choices={known}
      current={current}
      onChoose={(code) => dispatch(changeCurrencyAction(code))}
    />
  );
}
