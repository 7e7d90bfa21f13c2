import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, PanResponder, type ViewStyle } from 'react-native';
import Touchable from '../elements/Touchable';
import { type Bounds, placeUnderFinger } from './placeUnderFinger';

export interface DraggableProps extends Bounds {
  /** Where the left and top edges stand at first. */
  x: number;
  y: number;
  /** Called for a tap, never for a drag. */
  onShortPressRelease: () => void;
  /** Told where the top edge stands after each drag. */
  onMoved?: (top: number) => void;
  /** What a tap does, for screen readers. */
  accessibilityLabel: string;
  testID?: string;
  /** Moves along, but is no part of the button. */
  attached?: ReactNode;
  children: ReactNode;
}

/** No finger holds quite still while it taps. */
const SLACK = 4;

/** A button that follows the finger and stays where it was left, whatever is drawn anew. */
export default function Draggable(props: DraggableProps) {
  const { x, y, onShortPressRelease, accessibilityLabel, testID, attached, children } = props;
  const latest = useRef(props);
  const size = useRef({ width: 50, height: 50 });
  const isDragged = useRef(false);
  const [position] = useState(() => new Animated.ValueXY({ x, y }));
  useLayoutEffect(() => {
    latest.current = props;
  });

  const [responder] = useState(() => {
    let top = y;
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > SLACK,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { moveX, moveY }) => {
        isDragged.current = true;
        const place = placeUnderFinger({ x: moveX, y: moveY }, size.current, latest.current);
        top = place.y;
        position.setValue(place);
      },
      onPanResponderRelease: () => {
        latest.current.onMoved?.(top);
        // A mouse clicks where it lets go
        setTimeout(() => {
          isDragged.current = false;
        }, 0);
      },
    });
  });

  return (
    <Animated.View style={[floating, { transform: position.getTranslateTransform() }]} {...responder.panHandlers}>
      <Touchable
        activeOpacity={1}
        onPress={() => {
          if (!isDragged.current) onShortPressRelease();
        }}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => {
          size.current = nativeEvent.layout;
        }}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
      >
        {children}
      </Touchable>
      {attached}
    </Animated.View>
  );
}

// A browser would scroll the page under the finger instead, or mark text under the mouse
const floating = { position: 'absolute', left: 0, top: 0, touchAction: 'none', userSelect: 'none' } as ViewStyle;
