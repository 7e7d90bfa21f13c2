import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import type { LiteCustomer } from '../../core/profiles/records';
import { useAppSelector } from '../../core/store/hooks';
import type { SheetHandle } from '../sheet/SheetProps';
import ContactUpdated from './ContactUpdated';
import ModalUpdatePhone from './ModalUpdatePhone';

interface Options extends Omit<ComponentProps<typeof ContactUpdated>, 'former' | 'updated' | 'onClose'> {
  /** The new number has been read. */
  onClose?: (updated: LiteCustomer) => void;
}

/** Changes the number under which a tested person is called. The page draws the `layers` somewhere. */
export function useNumberChange({ onClose, ...words }: Options) {
  const userprofile = useAppSelector((state) => state.userprofile.userprofile);
  const sheet = useRef<SheetHandle>(null);
  const [edited, setEdited] = useState<LiteCustomer>();
  const [updated, setUpdated] = useState<LiteCustomer>();

  const edit = (person: LiteCustomer) => {
    setEdited(person);
    sheet.current?.open();
  };
  const layers: ReactNode = (
    <>
      <ModalUpdatePhone refModalPhone={sheet} customer={edited} userprofile={userprofile} onChanged={setUpdated} />
      {edited && updated && (
        <ContactUpdated
          {...words}
          former={edited}
          updated={updated}
          onClose={() => {
            setUpdated(undefined);
            onClose?.(updated);
          }}
        />
      )}
    </>
  );
  return { edit, layers };
}
