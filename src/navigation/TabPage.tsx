import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useWindowTitle } from '../components/navBar/useWindowTitle';
import { useTexts } from '../foundation/texts/useTexts';
import PageLayer from './PageLayer';
import { tabItemOf } from './tabItems';

/** A tab's page, which names the window like the tab bar does. */
export default function TabPage({ children }: { children: ReactNode }) {
  const { t } = useTexts();
  const tab = tabItemOf(useRoute().name);
  useWindowTitle(tab && t(tab.title));
  return <PageLayer isTab>{children}</PageLayer>;
}
