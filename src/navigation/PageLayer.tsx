import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Layer } from '../components/layers/Layer';
import { pressBack } from '../platform/back/listeners';

/**
 * Pages stay mounted under others: neither keyboard nor screen reader finds them then, and the focus returns to what
 * opened the next page.
 */
export default function PageLayer({ isTab = false, children }: { isTab?: boolean; children: ReactNode }) {
  return (
    <Layer
      isPage
      isCovered={!useIsFocused()}
      isReturnedTo={!isTab}
      isOpenedByPress={!isTab}
      // By itself an iPhone would close a page that is sending, or skip its question
      onEscape={isTab ? undefined : () => void pressBack()}
    >
      {children}
    </Layer>
  );
}
