/*
 * Draws the open popover: the dimmed screen, the bubble with its rows and a copy of the button on
 * top. The first layout gives the bubble's size, then the button and this layer are measured in
 * the window, and `placeBubble` turns all of it into `standing`. Once that is set, `useZoom`
 * learns that the bubble is placed, and its value drives the bubble's growth and the copy's.
 * `opacity` belongs to the parent, which fades its own button against it. A bubble too high for
 * the window scrolls, and then has neither triangle nor copy.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth } from '../../foundation/theme/sizes';
import Touchable from '../elements/Touchable';
import Backdrop from '../layers/Backdrop';
import DialogBox from '../layers/DialogBox';
import HtmlParagraph from '../richText/HtmlParagraph';
import type { PopoverTooltipProps } from './PopoverTooltipProps';
import { type Place, placeBubble, type Rectangle } from './placeBubble';
import Triangle from './Triangle';
import { useZoom } from './useZoom';

export interface PopoverBubbleProps extends PopoverTooltipProps {
  isOpen: boolean;
  /** Of the bubble and the dimmed screen; the button in its place has the rest. */
  opacity: Animated.Value;
  /** The side on which the latest bubble stood. */
  isAbove: boolean;
  /**
   * Lets the parent remember the side, which comes back as `isAbove` when the popover opens again.
   */
  onPlaced: (isAbove: boolean) => void;
  /**
   * Gives the button's position in the window, not in this layer.
   */
  measureButton: (done: (x: number, y: number, width: number, height: number) => void) => void;
  close: () => void;
  /**
   * Reaches `useZoom` with the other props. The parent unmounts the bubble in answer.
   */
  onClosed: () => void;
}

/**
 * Where the bubble stands, set once for each mounting. As long as it is undefined the bubble has
 * been neither measured nor placed.
 */
interface Standing extends Place {
  button: Rectangle;
  /** As it was measured: beside the window's edge it would become narrower, and break its lines. */
  width: number;
  height: number;
}

const window = { width: Dimens.screenWidth, height: Dimens.screenHeight };
const insets = { top: Dimens.navBarPaddingTop, bottom: Dimens.tabBarPaddingBottom };

/** Measures itself unseen, finds its place beside the button and grows there. */
export default function PopoverBubble(props: PopoverBubbleProps) {
  const { isOpen, opacity, close, buttonComponent, buttonComponentExpandRatio = 1, tooltipContainerStyle } = props;
  const screen = useRef<ComponentRef<typeof View>>(null);
  const [standing, setStanding] = useState<Standing>();
  // Gets all props, as the kind of animation and its settings are among them.
  const zoom = useZoom({ ...props, isPlaced: standing !== undefined });

  const findPlace = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // What changes the rows later must not move them under the finger
    if (standing || !width || !height) return;
    // Both measurements answer through callbacks, so the place is known only in the inner one.
    props.measureButton((x, y, buttonWidth, buttonHeight) => {
      screen.current?.measureInWindow((screenX, screenY) => {
        // The bubble and the copy are positioned within this layer, which needn't begin at the
        // window's corner. With the button at 424 and the layer at 24, the button's `y` becomes
        // 400.
        const button = { x: x - screenX, y: y - screenY, width: buttonWidth, height: buttonHeight };
        // A padding of 0 is kept; only a missing one becomes 10.
        const gap = props.buttomComponentPadding ?? 10;
        const place = placeBubble({
          button,
          bubble: { width, height },
          window,
          insets,
          gap,
          isAbove: props.isAbove,
        });
        // Browsers tell whole units, and round them down as well
        setStanding({ ...place, button, width: Math.ceil(width) + 1, height });
        // Tells the side that was really taken, which differs from the wanted one when there was
        // no room.
        props.onPlaced(place.isAbove);
      });
    });
  };

  // The defaults serve the first rendering, before there is a place. The triangle is drawn then as
  // well, so that its height is part of what gets measured.
  const { top = 0, left = 0, height = 0, tip = 10, isAbove = props.isAbove, maxHeight, button } = standing ?? {};
  // The bubble rises into its place from below, on either side of the button: with a height of 100
  // it starts 70 lower.
  const translateY = zoom.interpolate({ inputRange: [0, 1], outputRange: [height / 2 + 20, 0] });
  const expansion = zoom.interpolate({ inputRange: [0, 1], outputRange: [1, buttonComponentExpandRatio] });
  // The triangle is 20 wide, so 10 less than `tip` puts its point at the middle of the button: a
  // tip of 100 gives a margin of 90. A scrolling bubble doesn't stand beside the button and has
  // nothing to point at.
  const triangle = !props.hideTriang && !maxHeight && (
    <Triangle
      pointsDown={isAbove}
      color={StyleSheet.flatten(props.labelContainerStyle)?.backgroundColor ?? Colors.white}
      style={[{ marginLeft: tip - 10, left: props.triangleOffset }, props.triangleStyle]}
    />
  );

  // While closing, the layer is still mounted but lets touches through to what lies below.
  return (
    <View ref={screen} style={StyleSheet.absoluteFill} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, props.overlayStyle, { opacity }]}>
        <Backdrop onPress={close} testID="popover-overlay" />
      </Animated.View>
      <DialogBox
        aria-label={props.accessibilityLabel}
        style={[
          styles.bubble,
          tooltipContainerStyle,
          { left, top, opacity, transform: [{ translateY }, { scale: zoom }] },
        ]}
        pointerEvents="box-none"
      >
        <View
          style={[styles.inner, standing && { width: standing.width }]}
          onLayout={findPlace}
          pointerEvents="box-none"
        >
          {!isAbove && triangle}
          <View style={[styles.rows, tooltipContainerStyle]} pointerEvents="box-none">
            {maxHeight ? (
              <ScrollView style={{ maxHeight }}>
                <Rows {...props} />
              </ScrollView>
            ) : (
              <Rows {...props} />
            )}
          </View>
          {isAbove && triangle}
        </View>
      </DialogBox>
      {/* Over a bubble as high as the window it would hide a row */}
      {button && !maxHeight && (
        <Animated.View
          style={[
            styles.copy,
            { left: button.x, top: button.y, width: button.width, height: button.height },
            { transform: [{ scale: expansion }] },
          ]}
          aria-hidden
        >
          <Touchable accessible={false} focusable={false} activeOpacity={1} onPress={close}>
            {buttonComponent}
          </Touchable>
        </Animated.View>
      )}
    </View>
  );
}

function Rows({ items, close, labelContainerStyle, labelSeparatorColor, labelStyle }: PopoverBubbleProps) {
  // Comes after `labelContainerStyle` in the row's style and so overrides its border colour and
  // top margin, except in the last row.
  const separated = { marginTop: 10, borderBottomColor: labelSeparatorColor ?? '#E1E1E1' };
  return items.map(({ label, onPress }, index) => (
    <Touchable
      key={index}
      style={[styles.row, labelContainerStyle, index < items.length - 1 && separated]}
      onPress={() => {
        // Closing comes first, but the action doesn't wait for the animation: both run within the
        // same press.
        close();
        onPress();
      }}
    >
      {typeof label === 'string' ? <HtmlParagraph htmlContent={label} containerStyle={labelStyle} /> : label()}
    </Touchable>
  ));
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  bubble: { position: 'absolute', backgroundColor: Colors.transparent },
  inner: { alignItems: 'flex-start', backgroundColor: Colors.transparent },
  rows: {
    alignSelf: 'stretch',
    maxWidth: percentOfWidth(80),
    overflow: 'hidden',
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  row: { padding: 10, borderBottomColor: Colors.transparent },
  copy: { position: 'absolute' },
});
