import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { nativeDriver, useDuration } from '../../components/motion';
import type { EventParams } from '../../foundation/logEvent';
import type { SvgIconName } from '../../foundation/theme/Svgxmls';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

export interface SwipeableRowHandle {
  open: () => void;
  close: () => void;
}

export interface RowAction {
  name: string;
  icon: SvgIconName;
  backgroundColor: string;
  onPress: () => void;
  eventName?: string;
  eventParams?: EventParams;
}

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** From left to right. */
  ActionsRight: readonly RowAction[];
  swipeable: boolean;
  /** For a button that reveals the actions: nobody has to swipe. */
  swipeabRef?: Ref<SwipeableRowHandle>;
}

const ACTION_WIDTH = scale(58);
/** The row follows at half the finger's pace. */
const FRICTION = 2;
const THRESHOLD = 40;
const SLACK = 8;

/** A row that moves to the left and so reveals what can be done with it. */
export default function AppleStyleSwipeableRow({ children, style, ActionsRight, swipeable, swipeabRef }: Props) {
  const { Fonts } = useTheme();
  const width = ACTION_WIDTH * ActionsRight.length;
  const duration = useDuration(200);
  const [offset] = useState(() => new Animated.Value(0));
  const [isRevealed, setRevealed] = useState(false);
  const latest = useRef({ width, duration, swipeable, isOpen: false });
  useLayoutEffect(() => {
    Object.assign(latest.current, { width, duration, swipeable });
  });

  const [move] = useState(() => (isOpen: boolean) => {
    const { width: room, duration: time } = latest.current;
    latest.current.isOpen = isOpen;
    if (isOpen) setRevealed(true);
    Animated.timing(offset, { toValue: isOpen ? -room : 0, duration: time, useNativeDriver: nativeDriver }).start(
      // Out of sight nobody shall reach them
      ({ finished }) => finished && !isOpen && setRevealed(false),
    );
  });
  useImperativeHandle(swipeabRef, () => ({ open: () => move(true), close: () => move(false) }), [move]);

  const [{ panHandlers }] = useState(() => {
    const startOf = () => (latest.current.isOpen ? -latest.current.width : 0);
    const letGo = (dx: number) => {
      const moved = dx / FRICTION;
      move(latest.current.isOpen ? moved < THRESHOLD : moved < -THRESHOLD);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        latest.current.swipeable && Math.abs(dx) > SLACK && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setRevealed(true),
      onPanResponderMove: (_, { dx }) =>
        offset.setValue(Math.min(Math.max(startOf() + dx / FRICTION, -latest.current.width), 0)),
      onPanResponderRelease: (_, { dx }) => letGo(dx),
      onPanResponderTerminate: () => move(latest.current.isOpen),
    });
  });

  return (
    <View style={[styles.row, style]}>
      {isRevealed && (
        <View style={[styles.actions, { width }]}>
          {ActionsRight.map((action, index) => {
            const start = ACTION_WIDTH * (ActionsRight.length - index);
            const translateX = offset.interpolate({ inputRange: [-width, 0], outputRange: [0, start] });
            return (
              <Animated.View key={action.name} style={[styles.place, { transform: [{ translateX }] }]}>
                <Touchable
                  style={[styles.action, { backgroundColor: action.backgroundColor }]}
                  onPress={() => {
                    move(false);
                    action.onPress();
                  }}
                  eventName={action.eventName}
                  eventParams={action.eventParams}
                >
                  <SvgIcon name={action.icon} width={scale(16)} />
                  <Text nOfLines={1} style={[Fonts.text12, Fonts.textWhite, styles.name]}>
                    {action.name}
                  </Text>
                </Touchable>
              </Animated.View>
            );
          })}
        </View>
      )}
      <Animated.View style={[styles.content, { transform: [{ translateX: offset }] }]} {...panHandlers}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Browsers leave sideways moves to the row
  content: { touchAction: 'pan-y' } as ViewStyle,
  actions: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  place: { width: ACTION_WIDTH },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: scale(4),
    borderRadius: scale(4),
  },
  name: { marginTop: scale(4) },
});
