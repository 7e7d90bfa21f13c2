/*
 * Draws the sheet and turns touches into requests to close it. Heights measured at layout decide
 * where a drag may begin, and the height of the box goes to useSheetMotion, which gives back the
 * slide, the dimming and the touch handlers. A tap outside or a drag calls close, after which
 * isOpen turns false and the sheet slides out. It has no open state of its own, so its owner must
 * keep it mounted until onClosed is called.
 */
import { useState } from 'react';
import { Animated, Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AboveKeyboard from '../../platform/keyboard/AboveKeyboard';
import Touchable from '../elements/Touchable';
import Backdrop from '../layers/Backdrop';
import DialogBox from '../layers/DialogBox';
import LayerScroll from '../layers/LayerScroll';
import LayerTitle from '../layers/LayerTitle';
import type { SheetProps } from './SheetProps';
import { useSheetMotion } from './useSheetMotion';

interface Props extends Omit<SheetProps, 'ref' | 'onClose'> {
  /**
   * False while the sheet leaves: it is still drawn then, but touches pass through the whole
   * window.
   */
  isOpen: boolean;
  /**
   * May be called again while the sheet leaves, since the owner acts on it only in the open state.
   */
  close: () => void;
  onClosed: () => void;
}

export default function SheetSurface(props: Props) {
  // The default of isClosable agrees with the Back key in Sheet, which also counts a missing value
  // as true.
  const { children, header, footer, maxHeight = 90, scrolls = true, isClosable = true, closesOnOverlay = true } = props;
  const { isOpen, close, onClosed, onOverlayPress, style, contentStyle, testID } = props;
  const { isTitleHidden = false, titleStyle, onStepBack } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Height of the scroll area and, next to it, that of its content. Both start at 0, and while
  // scrolls is false nothing sets them.
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // A long content scrolls under the finger, and only the top moves the sheet
  const fits = scrolls && contentHeight <= room + 1;
  // One point of tolerance absorbs rounding: with a room of 400, a content of 400.6 still fits and
  // the whole sheet can be dragged, while one of 520 scrolls and leaves only the head. Children
  // that scroll themselves never count as fitting, so they too leave the head. Before the first
  // measurement 0 <= 1 holds, which gives 'all'.
  const dragArea = isClosable ? (fits ? 'all' : 'head') : 'none';
  // A drag far or fast enough ends in the same close as a tap outside, so both leave by the same
  // path.
  const motion = useSheetMotion({ isOpen, dragArea, close, onClosed });

  // The order is that of the layers: the dimming, then the backdrop that takes taps, then the box.
  // In the box the transform comes after the caller's style, which may change the maximum height
  // but can't replace the slide.
  return (
    <AboveKeyboard style={styles.window} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: motion.dimness }]} pointerEvents="none" />
      <Backdrop
        onPress={() => {
          // Reported first and whatever the flags say, so a caller hears of the tap even where the
          // sheet stays open.
          onOverlayPress?.();
          if (isClosable && closesOnOverlay) close();
        }}
        closes={isClosable && (closesOnOverlay || onOverlayPress !== undefined)}
        testID="sheet-overlay"
      />
      <DialogBox
        aria-label={props.title}
        style={[
          styles.sheet,
          { maxHeight: percentOfHeight(maxHeight) },
          dragArea === 'all' && styles.draggable,
          style,
          { transform: [{ translateY: motion.translateY }] },
        ]}
        onLayout={({ nativeEvent }) => motion.measure(nativeEvent.layout.height)}
        testID={testID}
        {...motion.panHandlers}
      >
        <View style={dragArea === 'head' && styles.draggable} {...motion.headHandlers}>
          {isClosable && <View style={styles.grip} />}
          {onStepBack && (
            <Touchable style={styles.stepBack} onPress={onStepBack} accessibilityLabel={t('back')} testID="step-back">
              <Image source={Images.IC_ARROW_LEFT_NAV} resizeMode="contain" tintColor="black" style={styles.arrow} />
            </Touchable>
          )}
          {!isTitleHidden && (
            <LayerTitle style={[Fonts.text20Semi, styles.title, titleStyle]}>{props.title}</LayerTitle>
          )}
          {header}
        </View>
        {scrolls ? (
          <LayerScroll
            style={styles.content}
            contentContainerStyle={contentStyle}
            scrollEnabled={!fits}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            onContentSizeChange={(_, measured) => setContentHeight(measured)}
            pointerEvents={motion.isDragged ? 'none' : 'auto'}
          >
            {children}
          </LayerScroll>
        ) : (
          <View style={[styles.content, contentStyle]}>{children}</View>
        )}
        {footer && <View style={styles.footer}>{footer}</View>}
      </DialogBox>
    </AboveKeyboard>
  );
}

/**
 * Shared by the title, the arrow and the footer, which so begin at the same edge. The children get
 * no side space from here; contentStyle is the place for it.
 */
const SIDE = 20;

/**
 * The content alone may shrink inside the box, so when the maximum height is reached it gives way
 * and the head and the footer keep their full height.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  dim: { backgroundColor: Colors.lightFade },
  sheet: {
    // The keyboard leaves less room
    flexShrink: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: scale(20),
    borderTopRightRadius: scale(20),
    overflow: 'hidden',
  },
  // Otherwise a browser would take the drag for one of the page, or mark text
  draggable: { touchAction: 'pan-x', userSelect: 'none' } as ViewStyle,
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: Colors.lightGray,
  },
  stepBack: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    width: scale(44),
    height: scale(44),
    paddingLeft: SIDE,
  },
  arrow: { width: scale(10), height: scale(16) },
  title: { marginHorizontal: SIDE, marginTop: scale(8), marginBottom: scale(12) },
  content: { flexGrow: 0, flexShrink: 1 },
  footer: {
    paddingTop: scale(12),
    paddingHorizontal: SIDE,
    paddingBottom: Dimens.tabBarPaddingBottom + scale(12),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
    backgroundColor: Colors.white,
  },
});
