import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PopoverItem {
  /** A text with markup, or what draws the row. */
  label: string | (() => ReactNode);
  onPress: () => void;
}

interface PopoverHandle {
  toggle: () => void;
  openModal: () => void;
  hideModal: () => void;
}

export interface PopoverTooltipProps {
  ref?: Ref<PopoverHandle>;
  /** What opens the popover; it is drawn a second time over the dimmed screen. */
  buttonComponent: ReactNode;
  /** What screen readers call the button. */
  accessibilityLabel: string;
  items: readonly PopoverItem[];
  setBelow?: boolean;
  /** Between the button and the bubble. */
  buttomComponentPadding?: number;
  animationType?: 'timing' | 'spring';
  timingConfig?: { duration?: number };
  springConfig?: { tension?: number; friction?: number };
  /** Of the fades and of closing. */
  opacityChangeDuration?: number;
  /** The size that the button grows to while the bubble is open. */
  buttonComponentExpandRatio?: number;
  triangleOffset?: number;
  hideTriang?: boolean;
  triangleStyle?: StyleProp<ViewStyle>;
  componentWrapperStyle?: StyleProp<ViewStyle>;
  componentContainerStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  tooltipContainerStyle?: StyleProp<ViewStyle>;
  /** Of each row; its background colours the triangle, too. */
  labelContainerStyle?: StyleProp<ViewStyle>;
  /** Shows where `labelContainerStyle` gives the rows a border at the bottom. */
  labelSeparatorColor?: string;
  /** Of the box around each text. */
  labelStyle?: StyleProp<ViewStyle>;
  delayLongPress?: number;
  /** What the Back key does; without it the popover closes. */
  onRequestClose?: () => void;
  onOpenTooltipMenu?: () => void;
  onCloseTooltipMenu?: () => void;
}
