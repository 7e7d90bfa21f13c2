import { useImperativeHandle, useState } from 'react';
import { useBack } from '../../platform/back/useBack';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import type { SheetProps } from './SheetProps';
import SheetSurface from './SheetSurface';

/** A sheet over the lower part of the window, as high as what it holds. It is opened and closed by its handle. */
export default function Sheet({ ref, onClose, ...others }: SheetProps) {
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  const close = () => setState((current) => (current === 'open' ? 'closing' : current));
  useImperativeHandle(ref, () => ({ open: () => setState('open'), close }));
  const { onStepBack } = others;
  // Asked before the sheet's own listener, which closes it
  useBack(
    () => {
      onStepBack?.();
      return true;
    },
    state === 'open' && onStepBack !== undefined,
    Level.sheet,
  );

  if (state === 'closed') return null;
  return (
    <Floating level={Level.sheet} isLeaving={state === 'closing'} onBack={() => others.isClosable !== false && close()}>
      <SheetSurface
        {...others}
        isOpen={state === 'open'}
        close={close}
        onClosed={() => {
          setState('closed');
          onClose?.();
        }}
      />
    </Floating>
  );
}
