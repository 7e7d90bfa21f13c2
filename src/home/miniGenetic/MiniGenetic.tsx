import { useRef, useState } from 'react';
import LoadingModal from '../../components/loading/LoadingModal';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { alertText } from '../../core/navigation/openers';
import { usePersons } from '../../core/profiles/loads';
import { actionGetMiniGenetic } from '../../core/reports/reportsSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { getState } from '../../core/store/storeAccess';
import { getProfileHaveMiniGenetic } from '../../foundation/formats/lists';
import type { Id } from '../../foundation/id';
import ProfileCard from './ProfileCard';
import ProfileSheet from './ProfileSheet';

const byName = (one: { name?: string }, other: { name?: string }) => (one.name ?? '').localeCompare(other.name ?? '');

/** What the genes of one person of the family say on nutrition; another one can be chosen. */
export default function MiniGenetic() {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const [isLoading, setLoading] = useState(false);
  const { data: profile, idSelected } = useAppSelector(({ reports }) => reports.miniGenetic);
  const persons = getProfileHaveMiniGenetic(usePersons().content);

  if (!profile || !persons.length) return null;

  const select = (idCustomer: Id) => {
    const setLoadingHome = (isOn: boolean) => {
      setLoading(isOn);
      if (!isOn && getState().reports.miniGenetic.idSelected !== idCustomer) alertText('have_error');
    };
    dispatch(actionGetMiniGenetic({ idCustomer, setLoadingHome }));
    sheet.current?.close();
  };
  return (
    <>
      <ProfileCard
        key={idSelected}
        profile={profile}
        onChange={persons.length > 1 ? () => sheet.current?.open() : undefined}
      />
      <ProfileSheet
        sheet={sheet}
        persons={persons.filter(({ id }) => id !== idSelected).sort(byName)}
        onSelect={select}
      />
      <LoadingModal showModal={isLoading} />
    </>
  );
}
