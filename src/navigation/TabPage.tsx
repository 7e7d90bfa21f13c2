import { useIsFocused, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Layer } from '../components/layers/Layer';
import { useWindowTitle } from '../components/navBar/useWindowTitle';
import { useTexts } from '../foundation/texts/useTexts';
import { tabItemOf } from './tabItems';

/** Tabs stay mounted when another one shows, or a screen over them: neither keyboard nor screen reader finds them then. */
export default function TabPage({ children }: { children: ReactNode }) {
  const { t } = useTexts();
  const tab = tabItemOf(useRoute().name);
  useWindowTitle(tab && t(tab.title));
  return <Layer isCovered={!useIsFocused()}>{children}</Layer>;
}
