/*
 * Maps the name of each gallery page to a function that imports it. The gallery lists the keys in
 * the order they stand here, uses them as the hash of the address and calls the function once a
 * page is chosen. A new page needs an entry here, and renaming a key changes the address and the
 * test id of its page.
 */
import type { ComponentType } from 'react';

/**
 * A function and not a promise, so the import starts when the page is opened and not with the
 * gallery. The module must have its component as the default export.
 */
type Page = () => Promise<{ default: ComponentType }>;

/** One page a component, in alphabetical order. */
export const pages: Record<string, Page> = {
  BarcodeMask: () => import('./pages/BarcodeMask'),
  BirthDate: () => import('./pages/BirthDate'),
  Carousel: () => import('./pages/Carousel'),
  Choices: () => import('./pages/Choices'),
  CodeInput: () => import('./pages/CodeInput'),
  ContactNumber: () => import('./pages/ContactNumber'),
  FloatingContactGene: () => import('./pages/FloatingContactGene'),
  HtmlParagraph: () => import('./pages/HtmlParagraph'),
  HtmlParagraphLong: () => import('./pages/HtmlParagraphLong'),
  ImageZoom: () => import('./pages/ImageZoom'),
  Inputs: () => import('./pages/Inputs'),
  Loading: () => import('./pages/Loading'),
  LongList: () => import('./pages/LongList'),
  ModalSuccess: () => import('./pages/ModalSuccess'),
  NavBar: () => import('./pages/NavBar'),
  Pictures: () => import('./pages/Pictures'),
  PieChart: () => import('./pages/PieChart'),
  Placeholders: () => import('./pages/Placeholders'),
  PopoverTooltip: () => import('./pages/PopoverTooltip'),
  Popup: () => import('./pages/Popup'),
  Rows: () => import('./pages/Rows'),
  ShadowView: () => import('./pages/ShadowView'),
  Sheet: () => import('./pages/Sheet'),
  ShopItems: () => import('./pages/ShopItems'),
  SvgIcon: () => import('./pages/SvgIcon'),
  SwipeTabs: () => import('./pages/SwipeTabs'),
  Text: () => import('./pages/Text'),
  TextViewMore: () => import('./pages/TextViewMore'),
  Touchable: () => import('./pages/Touchable'),
  VersionApp: () => import('./pages/VersionApp'),
  VoucherItem: () => import('./pages/VoucherItem'),
  Wallet: () => import('./pages/Wallet'),
};
