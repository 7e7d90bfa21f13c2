import type { ComponentType } from 'react';

type Page = () => Promise<{ default: ComponentType }>;

/** One page a component, in alphabetical order. */
export const pages: Record<string, Page> = {
  HtmlParagraph: () => import('./pages/HtmlParagraph'),
  HtmlParagraphLong: () => import('./pages/HtmlParagraphLong'),
  Loading: () => import('./pages/Loading'),
  NavBar: () => import('./pages/NavBar'),
  Popup: () => import('./pages/Popup'),
  Text: () => import('./pages/Text'),
  Touchable: () => import('./pages/Touchable'),
  VersionApp: () => import('./pages/VersionApp'),
};
