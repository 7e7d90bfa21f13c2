import { useState } from 'react';
import { Animated, KeyboardAvoidingView, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import Touchable from '../elements/Touchable';
import type { SheetProps } from './SheetProps';
import { useSheetMotion } from './useSheetMotion';

interface Props extends Omit<SheetProps, 'ref' | 'onClose'> {
  isOpen: boolean;
  close: () => void;
  onClosed: () => void;
}

export default function SheetSurface(props: Props) {
  const { children, header, footer, maxHeight = 90, scrolls = true, isClosable = true, closesOnOverlay = true } = props;
  const { isOpen, close, onClosed, onOverlayPress, style, contentStyle, testID } = props;
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // A long content scrolls under the finger, and only the top moves the sheet
  const fits = scrolls && contentHeight <= room + 1;
  const dragArea = isClosable ? (fits ? 'all' : 'head') : 'none';
  const motion = useSheetMotion({ isOpen, dragArea, close, onClosed });

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.window} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: motion.dimness }]} pointerEvents="none" />
      <Touchable
        accessible={false}
        focusable={false}
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
        onPress={() => {
          onOverlayPress?.();
          if (isClosable && closesOnOverlay) close();
        }}
        testID="sheet-overlay"
      />
      <Animated.View
        style={[
          styles.sheet,
          { maxHeight: percentOfHeight(maxHeight) },
          dragArea === 'all' && styles.draggable,
          style,
          { transform: [{ translateY: motion.translateY }] },
        ]}
        onLayout={({ nativeEvent }) => motion.measure(nativeEvent.layout.height)}
        role="dialog"
        aria-modal
        testID={testID}
        {...motion.panHandlers}
      >
        <View style={dragArea === 'head' && styles.draggable} {...motion.headHandlers}>
          {isClosable && <View style={styles.grip} />}
          {header}
        </View>
        {scrolls ? (
          <ScrollView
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
          </ScrollView>
        ) : (
          <View style={[styles.content, contentStyle]}>{children}</View>
        )}
        {footer}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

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
  // Otherwise a browser would take the drag for one of the page
  draggable: { touchAction: 'pan-x' } as ViewStyle,
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: Colors.lightGray,
  },
  content: { flexGrow: 0, flexShrink: 1 },
});
