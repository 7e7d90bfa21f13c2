import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useWindowTitle } from '../components/navBar/useWindowTitle';
import PageLayer from './PageLayer';
import { tabItemOf } from './tabItems';
import { useTabTitle } from './useTabTitle';

/** A tab's page, which names the window like the tab bar does. */
export default function TabPage({ children }: { children: ReactNode }) {
  useWindowTitle(useTabTitle(tabItemOf(useRoute().name)));
  return <PageLayer isTab>{children}</PageLayer>;
}
