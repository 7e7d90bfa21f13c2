import { useEffect } from 'react';
import { withRegistered } from '../../../core/reports/persons';
import { actionGetGenericReports } from '../../../core/reports/reportsSlice';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useLanguage } from '../../../foundation/texts/perLanguage';
import { sortProfile } from './profileRules';

/** Everybody whose saliva is tested, read anew when somebody is registered or a report has come. */
export function useProfiles() {
  const dispatch = useAppDispatch();
  const { data, loading, hasFailed } = useAppSelector(({ reports }) => reports.genericReports);
  const counts = useAppSelector(({ reports }) => JSON.stringify(reports.previewReports.data.count));
  const registered = useAppSelector(({ reports }) => reports.registered);
  const language = useLanguage();
  const load = () => {
    dispatch(actionGetGenericReports());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: with other counts the list is an old one, and the service translates it
  useEffect(load, [counts, language]);
  return {
    persons: sortProfile(withRegistered(arrayFormat(data.results), registered)),
    isLoading: loading,
    hasFailed,
    load,
  };
}
