import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface SheetHandle {
  open: () => void;
  close: () => void;
}

/** A screen holds the handle in `useRef<SheetHandle>(null)` and mounts the sheet closed. */
export interface SheetProps {
  ref?: Ref<SheetHandle>;
  /** Mounted while the sheet is open. Contexts of the navigator don't reach them. */
  children: ReactNode;
  /** Stands above the content and names the sheet. */
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Where the content says it already: then only screen readers are told. */
  isTitleHidden?: boolean;
  /** In a further step of the same sheet: the way back, above the title. */
  onStepBack?: () => void;
  /** Stays in place while the children scroll, as does the next. */
  header?: ReactNode;
  /** Total and next step, as a rule. */
  footer?: ReactNode;
  /** The highest that it may become, in per cent of the window's height. */
  maxHeight?: number;
  /** False: the children scroll themselves, as a list does. */
  scrolls?: boolean;
  /** False: only the handle closes it; no tap outside, no drag, no Back key. */
  isClosable?: boolean;
  /** False: a tap outside is only reported. */
  closesOnOverlay?: boolean;
  onOverlayPress?: () => void;
  /** Called whenever it has closed, however that came about. */
  onClose?: () => void;
  /** Of the white area. */
  style?: StyleProp<ViewStyle>;
  /** Of the area that holds the children. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}
