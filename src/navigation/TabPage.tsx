import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Layer } from '../components/layers/Layer';

/** Tabs stay mounted when another one shows, or a screen over them: neither keyboard nor screen reader finds them then. */
export default function TabPage({ children }: { children: ReactNode }) {
  return <Layer isCovered={!useIsFocused()}>{children}</Layer>;
}
