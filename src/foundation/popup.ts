import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * What the one popup above all screens shows. Any code may ask for a popup as plain data; the host that
 * draws it is a component and stands far above.
 */
export interface AlertContent {
  kind: 'alert';
  title: string;
  message: ReactNode;
  /** At most three are drawn. A press hands its label to onPress. */
  labels: string[];
  onPress?: PressLabel;
  dismissOnBackdrop: boolean;
  horizontal: boolean;
}

interface ModalContent {
  kind: 'modal';
  content: ReactNode;
  onBackdrop?: (() => void) | false;
  cardStyle?: StyleProp<ViewStyle>;
}

interface SheetContent {
  kind: 'sheet';
  content: ReactNode;
}

export type PopupContent = AlertContent | ModalContent | SheetContent;
type PressLabel = (label: string) => void;

interface PopupHost {
  show: (content: PopupContent, width: number) => void;
  dismiss: () => void;
}

const DEFAULT_WIDTH = 325;
const APP_NAME = 'Tessaron';

let host: PopupHost | undefined;
let closesOnBackKey = false;
/** The alert that must be answered, and whether another popup has taken its place. */
let standing: { alert: AlertContent; isShown: boolean } | undefined;

/** The mounted host registers itself; the returned function takes it back. */
export function registerPopupHost(mounted: PopupHost): () => void {
  host = mounted;
  return () => {
    if (host === mounted) host = undefined;
  };
}

/** Tells whoever waits for an answer that the question goes without one. */
let giveUpAnswer: (() => void) | undefined;

function endQuestion(): void {
  giveUpAnswer?.();
  giveUpAnswer = undefined;
}

function showPopupContent(content: PopupContent, width = DEFAULT_WIDTH): void {
  endQuestion();
  if (standing) standing.isShown = content === standing.alert;
  host?.show(content, width);
}

/** A screen sets it just before it opens a popup that the back key closes; every close clears it. */
export function setShowPopup(closable: boolean): void {
  closesOnBackKey = closable;
}

export function popupClosesOnBackKey(): boolean {
  return closesOnBackKey;
}

export function showAlert(
  title: string,
  message: ReactNode,
  onPress?: PressLabel,
  dismissOnBackdrop = true,
  buttonLabel?: string,
): void {
  showPopupContent({
    kind: 'alert',
    title: title || APP_NAME,
    message,
    labels: [buttonLabel || 'OK'],
    onPress,
    dismissOnBackdrop,
    horizontal: false,
  });
}

/** Only its button closes it: it comes back after each popup that takes its place. */
export function showStandingAlert(title: string, message: ReactNode, onPress: PressLabel): void {
  const alert: AlertContent = {
    kind: 'alert',
    title,
    message,
    labels: ['OK'],
    onPress,
    dismissOnBackdrop: false,
    horizontal: false,
  };
  standing = { alert, isShown: true };
  showPopupContent(alert);
}

export function showConfirm(
  title: string,
  message: ReactNode,
  firstLabel: string,
  secondLabel: string,
  onPress?: PressLabel,
  dismissOnBackdrop = true,
  horizontal = false,
): void {
  showPopupContent({
    kind: 'alert',
    title: title || APP_NAME,
    message,
    labels: [firstLabel, secondLabel],
    onPress,
    dismissOnBackdrop,
    horizontal,
  });
}

/** The label that was pressed; nothing if another popup has taken the question's place, or another page. */
export const askFor = (message: string, firstLabel: string, secondLabel: string): Promise<string | undefined> =>
  new Promise((answer) => {
    showConfirm('', message, firstLabel, secondLabel, answer, false);
    giveUpAnswer = () => answer(undefined);
  });

/** The card of a modal that fills the window. */
export const FULL_WINDOW = { width: '100%', height: '100%', marginHorizontal: 0, borderRadius: 0 } as const;

export function showFullModal(
  content: ReactNode,
  onBackdrop?: (() => void) | false,
  cardStyle?: StyleProp<ViewStyle>,
): void {
  showPopupContent({ kind: 'modal', content, onBackdrop, cardStyle });
}

export function showBottomSheet(content: ReactNode): void {
  showPopupContent({ kind: 'sheet', content });
}

export function dismissPopup(): void {
  endQuestion();
  host?.dismiss();
  closesOnBackKey = false;
  if (standing?.isShown) standing = undefined;
  else if (standing) showPopupContent(standing.alert);
}

/** For whatever leads elsewhere: a question about the former screen must not lie over the next one. */
export function closeOpenQuestion(): void {
  if (!standing?.isShown) dismissPopup();
}
