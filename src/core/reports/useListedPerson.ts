import { useEffect } from 'react';
import { arrayFormat } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { actionGetGenericReports } from './reportsSlice';

/**
 * A tested person with all reports, as the list of persons holds them. The list is read anew for somebody who isn't in
 * it: not everybody has seen the profiles before.
 */
export function useListedPerson(id: Id | undefined) {
  const dispatch = useAppDispatch();
  const { data, loading: isLoading, hasFailed } = useAppSelector(({ reports }) => reports.genericReports);
  const person = arrayFormat(data.results).find((each) => id !== undefined && String(each.id) === String(id));
  const load = () => {
    dispatch(actionGetGenericReports());
  };
  const isMissing = id !== undefined && !person;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each person
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, id]);
  return { person, isLoading, hasFailed, load };
}
