import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SheetHandle {
  open: () => void;
  close: () => void;
}

/** A screen holds the handle in `useRef<SheetHandle>(null)` and mounts the sheet closed. */
export interface SheetProps {
  ref?: Ref<SheetHandle>;
  /** Mounted while the sheet is open. Contexts of the navigator don't reach it. */
  children: ReactNode;
  /** Stay above and below the children while these scroll. */
  header?: ReactNode;
  footer?: ReactNode;
  /** The highest that it may become, as a share of the window's height in per cent. */
  maxHeight?: number;
  /** False: neither a tap outside, nor dragging, nor Back closes it. */
  isClosable?: boolean;
  /** False: a tap outside is only reported. */
  closesOnOverlay?: boolean;
  onOverlayPress?: () => void;
  /** Called once whenever it has closed, however that came about. */
  onClose?: () => void;
  /** Of the white area. */
  style?: StyleProp<ViewStyle>;
  /** Of the area that holds the children. */
  contentStyle?: StyleProp<ViewStyle>;
}
