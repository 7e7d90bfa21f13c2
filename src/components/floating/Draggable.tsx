import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, PanResponder, useWindowDimensions, type ViewStyle } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';
import Touchable from '../elements/Touchable';
import { useFade } from '../motion';
import { followPointer } from './followPointer';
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
  /** It keeps its place meanwhile. */
  isHidden?: boolean;
  /** Out of sight, but still found by the keyboard. */
  isAside?: boolean;
  /** A `LeaningSign`: on a page that can be moved it stands at the window's edge, until somebody drags it away. */
  leaning?: ReactNode;
  leansLeft?: boolean;
  onFocus?: () => void;
  /** Moves along, but is no part of the button. */
  attached?: ReactNode;
  children: ReactNode;
}

/** No finger holds quite still while it taps. */
const SLACK = 4;

/** A button that follows the finger and stays where it was left, whatever is drawn anew. */
export default function Draggable(props: DraggableProps) {
  const {
    x,
    y,
    onShortPressRelease,
    accessibilityLabel,
    testID,
    isHidden,
    isAside = false,
    leaning,
    leansLeft,
    attached,
    children,
  } = props;
  const window = useWindowDimensions();
  // A window that has become smaller since the start takes the buttons along with its edges
  const lostWidth = Math.max(Dimens.screenWidth - window.width, 0);
  const lostHeight = Math.max(Dimens.screenHeight - window.height, 0);
  const bounds = { ...props, maxX: props.maxX - lostWidth, maxY: props.maxY - lostHeight };
  const latest = useRef<Bounds & Pick<DraggableProps, 'onMoved'>>(bounds);
  const size = useRef({ width: 50, height: 50 });
  const place = useRef({ x, y });
  const isDragged = useRef(false);
  const isHeld = useRef(false);
  const [position] = useState(() => new Animated.ValueXY({ x, y }));
  const [isPlaced, setPlaced] = useState(false);
  const isLeaning = Boolean(leaning) && !isPlaced;
  const isAway = isAside && !isLeaning;
  const { opacity } = useFade(!isAway);
  useLayoutEffect(() => {
    latest.current = bounds;
  });
  useLayoutEffect(() => {
    const { width, height } = size.current;
    const lowest = Math.max(y, props.maxY - 2 * height) - lostHeight;
    const top = Math.min(place.current.y, lowest);
    position.setValue({ x: Math.min(place.current.x, Dimens.screenWidth - lostWidth - width), y: top });
    if (top !== place.current.y) latest.current.onMoved?.(top);
  }, [lostWidth, lostHeight, y, props.maxY, position]);

  const [responder] = useState(() =>
    PanResponder.create({
      // A mouse that comes from elsewhere with its button down drags something else
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => isHeld.current && Math.hypot(dx, dy) > SLACK,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { moveX, moveY }) => {
        isDragged.current = true;
        setPlaced(true);
        place.current = placeUnderFinger({ x: moveX, y: moveY }, size.current, latest.current);
        position.setValue(place.current);
      },
      onPanResponderRelease: () => {
        latest.current.onMoved?.(place.current.y);
        // A mouse clicks where it lets go
        setTimeout(() => {
          isDragged.current = false;
        }, 0);
      },
    }),
  );
  const hold = (isOn: boolean) => {
    isHeld.current = isOn;
  };

  return (
    <Animated.View
      style={[
        floating,
        isHidden && hidden,
        { transform: position.getTranslateTransform() },
        isLeaning && [!leansLeft && atRight, { transform: [{ translateY: position.y }] }],
      ]}
      pointerEvents={isAway ? 'none' : 'auto'}
      {...followPointer(hold)}
      {...responder.panHandlers}
    >
      {/* By itself: a view that phones fade is moved by them, too, and its presses would be looked for at its old place */}
      <Animated.View style={{ opacity }}>
        <Touchable
          activeOpacity={1}
          onPress={() => {
            if (!isDragged.current) onShortPressRelease();
          }}
          onLayout={({ nativeEvent }: LayoutChangeEvent) => {
            size.current = nativeEvent.layout;
          }}
          onFocus={props.onFocus}
          accessibilityLabel={accessibilityLabel}
          testID={testID}
        >
          {isLeaning ? leaning : children}
        </Touchable>
        {attached}
      </Animated.View>
    </Animated.View>
  );
}

// A browser would scroll the page under the finger instead, or mark text under the mouse
const floating = { position: 'absolute', left: 0, top: 0, touchAction: 'none', userSelect: 'none' } as ViewStyle;
const atRight: ViewStyle = { left: 'auto', right: 0 };
const hidden: ViewStyle = { display: 'none' };
