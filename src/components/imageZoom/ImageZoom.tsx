/*
 * Shows a picture that can be enlarged and moved inside a clipped container. Measuring the
 * container fits the picture; after that, fingers, wheel and buttons all end in a new placement
 * worked out by the geometry helpers. A gesture keeps the placement it began with in a ref, and
 * later moves are reckoned from that beginning, not from the previous move. Letting go clears the
 * ref, so the next touch starts afresh.
 */
import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import ZoomButtons from './ZoomButtons';
import {
  calcDistance,
  fitted,
  fittingZoom,
  largestZoom,
  type Placement,
  type Point,
  panned,
  type Size,
  zoomed,
} from './zoomGeometry';

interface ImageZoomProps {
  /** The picture's natural size. */
  imageWidth: number;
  imageHeight: number;
  source: ImageSourcePropType;
  /** What the picture tells, for those who can't see it. */
  label: string;
  /** Of the container: the picture is as wide at first. */
  style?: StyleProp<ViewStyle>;
  /** Lifts the buttons above what covers the container's lower end. */
  buttonsBottom?: number;
}

/** Where the picture was when the fingers began. After a pinch, the finger that stays moves nothing. */
type Gesture =
  | { kind: 'pan'; from: Placement; point: Point }
  | { kind: 'pinch'; from: Placement; distance: number }
  | { kind: 'over' };

const always = () => true;

/** A picture that two fingers or the buttons enlarge and one finger moves; with a mouse, the wheel and a drag. */
export default function ImageZoom({
  imageWidth,
  imageHeight,
  source,
  label,
  style,
  buttonsBottom = 12,
}: ImageZoomProps) {
  const [container, setContainer] = useState<Size>({ width: 0, height: 0 });
  // Zoom 0 draws the picture with no size until the first layout has been measured.
  const [placement, setPlacement] = useState<Placement>({ zoom: 0, left: 0, top: 0 });
  // A ref, because the start of a gesture must outlast the renders that its own moves cause and
  // needs no render itself.
  const gesture = useRef<Gesture>(undefined);
  const picture = { width: imageWidth, height: imageHeight };
  const frame = { container, picture };

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A layout event that brings the same size must not refit the picture, or the user's zoom and
    // position would be lost. A real change of size, such as turning the device, does fit it anew.
    if (layout.width === container.width && layout.height === container.height) return;
    setContainer({ width: layout.width, height: layout.height });
    setPlacement(fitted({ container: layout, picture }));
  };

  // The first call notes the distance, later ones scale by the ratio to it: fingers that began 100
  // apart and are now 150 apart give 1.5 times the starting zoom. A distance of 0 starts nothing,
  // as it would later be divided by. A second finger also turns a running pan, or a gesture that
  // is over, into a new pinch.
  const pinch = (distance: number) => {
    if (gesture.current?.kind === 'pinch') {
      setPlacement(zoomed(frame, gesture.current.from, distance / gesture.current.distance));
    } else if (distance > 0) {
      gesture.current = { kind: 'pinch', from: placement, distance };
    }
  };
  // The first move notes the starting point and shifts nothing. When a pinch loses a finger, the
  // gesture is marked as over, since panning from the old start would make the picture jump.
  const pan = (point: Point) => {
    if (!gesture.current) gesture.current = { kind: 'pan', from: placement, point };
    else if (gesture.current.kind === 'pinch') gesture.current = { kind: 'over' };
    else if (gesture.current.kind === 'pan') {
      const { from, point: start } = gesture.current;
      setPlacement(panned(frame, from, { x: point.x - start.x, y: point.y - start.y }));
    }
  };
  // Three or more fingers match neither case, so the picture rests and the gesture stays as it
  // was.
  const follow = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [first, second] = touches;
    if (first && second && touches.length === 2) {
      pinch(calcDistance(first.pageX, first.pageY, second.pageX, second.pageY));
    } else if (first && touches.length === 1) {
      pan({ x: first.pageX, y: first.pageY });
    }
  };
  const end = () => {
    gesture.current = undefined;
  };
  // Unlike a pinch, steps build on the current placement, so successive ones multiply.
  const zoomBy = (ratio: number) => setPlacement(zoomed(frame, placement, ratio));
  const browserOnly = {
    // The exponential makes opposite turns cancel out: a deltaY of -100 enlarges by about 1.28,
    // and 100 shrinks by about 0.78, which multiply to 1.
    onWheel: ({ deltaY }: { deltaY: number }) => zoomBy(Math.exp(-deltaY / 400)),
  };

  // The zoom buttons sit beside the view that captures touches, not inside it; within it their
  // presses would be taken as gestures.
  return (
    <View style={[styles.container, style]} onLayout={measure}>
      <View
        style={[StyleSheet.absoluteFill, { touchAction: 'none', userSelect: 'none' } as ViewStyle]}
        onStartShouldSetResponder={always}
        onStartShouldSetResponderCapture={always}
        onMoveShouldSetResponder={always}
        onMoveShouldSetResponderCapture={always}
        onResponderMove={follow}
        onResponderRelease={end}
        onResponderTerminationRequest={always}
        onResponderTerminate={end}
        {...browserOnly}
      >
        <Image
          source={source}
          resizeMode="contain"
          accessible
          accessibilityLabel={label}
          style={{
            position: 'absolute',
            left: placement.left,
            top: placement.top,
            width: imageWidth * placement.zoom,
            height: imageHeight * placement.zoom,
          }}
        />
      </View>
      <ZoomButtons
        style={{ bottom: buttonsBottom }}
        canShrink={placement.zoom > fittingZoom(frame)}
        canGrow={placement.zoom < largestZoom(frame)}
        onZoom={zoomBy}
      />
    </View>
  );
}

/**
 * Cuts off the parts of an enlarged picture that reach beyond the container.
 */
const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
