import { useEffect, useRef, useState } from 'react';
import { getTrackingProfile } from '../../core/profiles/endpoints';
import type { TrackingProfile } from '../../core/profiles/records';
import { withRegistered } from '../../core/reports/persons';
import { usePagedList } from '../../core/request/usePagedList';
import { useAppSelector } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';

const PAUSE = 800;

/** The tested persons, page after page, read anew when another one or another report has come. */
export function usePersons() {
  const { language } = useTexts();
  const [search, setSearch] = useState<string>();
  const [pulls, setPulls] = useState(0);
  const [isSearched, setSearched] = useState(false);
  const { available_reports: reports, on_track_samples: samples } =
    useAppSelector((state) => state.reports.previewReports.data.count) ?? {};

  const list = usePagedList<TrackingProfile, { term?: string; pulls: number; language: string }>(
    ({ term }) => getTrackingProfile({ ...(term !== undefined && { 'filter[search]': term }), sort: 'name' }),
    { term: isSearched ? search : undefined, pulls, language },
    { wait: { term: PAUSE } },
  );

  const registered = useAppSelector((state) => state.reports.registered);
  const counts = `${reports} ${samples}`;
  const known = useRef(counts);
  const { reload } = list;
  useEffect(() => {
    if (known.current !== counts) reload();
    known.current = counts;
  }, [counts, reload]);

  return {
    ...list,
    rows: isSearched ? list.rows : withRegistered(list.rows, registered),
    search: search ?? '',
    setSearch: (text: string) => {
      setSearch(text);
      setSearched(true);
    },
    /** Pulling the list down brings everybody back, whatever has been searched for. */
    refresh: () => {
      setSearched(false);
      setPulls(pulls + 1);
    },
    /** Of all persons. */
    reports,
  };
}
