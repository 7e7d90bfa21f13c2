import { useEffect } from 'react';
import { actionGetGenericReports } from '../../../core/reports/reportsSlice';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { arrayFormat } from '../../../foundation/formats/lists';
import { sortProfile } from './profileRules';

/** Everybody whose saliva is tested, read anew when somebody is registered or a report has come. */
export function useProfiles() {
  const dispatch = useAppDispatch();
  const { data, loading, hasFailed } = useAppSelector(({ reports }) => reports.genericReports);
  const counts = useAppSelector(({ reports }) => JSON.stringify(reports.previewReports.data.count));
  const load = () => {
    dispatch(actionGetGenericReports());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: with other counts the list is an old one
  useEffect(load, [counts]);
  return { persons: sortProfile(arrayFormat(data.results)), isLoading: loading, hasFailed, load };
}
