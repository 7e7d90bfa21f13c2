/*
 * Shows the button and, when it is pressed, loads the bubble's code and renders it in a floating
 * layer. The state goes from `closed` to `open`, then to `closing`, in which the bubble stays
 * mounted for its animation, and back to `closed` when the bubble calls `onClosed`. Button and
 * bubble share `opacity`: as the bubble's copy of the button appears, the original disappears.
 */
import {
  type ComponentRef,
  type ComponentType,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, type View } from 'react-native';
import { whenCalm } from '../../foundation/calm';
import Touchable from '../elements/Touchable';
import Floating from '../layers/Floating';
import { LayerLevel, Level, type LevelNumber } from '../layers/floating';
import type { PopoverBubbleProps } from './PopoverBubble';
import type { PopoverTooltipProps } from './PopoverTooltipProps';

/** Its rows are rich texts: the header of the first screen must not wait for them. */
const loadBubble = () => import('./PopoverBubble').catch(() => undefined);

/** A small element that opens a bubble with explanations or a menu beside it, over a dimmed screen. */
export default function PopoverTooltip(props: PopoverTooltipProps) {
  const { ref, buttonComponent, accessibilityLabel, componentWrapperStyle, componentContainerStyle } = props;
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  const [Bubble, setBubble] = useState<ComponentType<PopoverBubbleProps>>();
  const [opacity] = useState(() => new Animated.Value(0));
  // The reverse of `opacity`: at 0.3 the button in the page has 0.7.
  const [rest] = useState(() => opacity.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }));
  // `setBelow` only gives the first side; from then on the bubble's actual side is kept.
  const [isAbove, setAbove] = useState(!props.setBelow);
  const wrapper = useRef<ComponentRef<typeof View>>(null);
  const level = Math.max(useContext(LayerLevel), Level.dialog) as LevelNumber;

  // Fetched ahead, once its page is there: it opens at once, and without a connection too
  useEffect(() => whenCalm(loadBubble), []);

  const openModal = async () => {
    const loaded = await loadBubble();
    // The loading failed: the popover stays closed, and the next press tries again.
    if (!loaded) return;
    // Wrapped in a function, because React would call a bare component as an updater of the state.
    setBubble(() => loaded.default);
    setState('open');
    props.onOpenTooltipMenu?.();
  };
  const hideModal = () => {
    // Keeps a second call during closing from reporting the closing twice.
    if (state !== 'open') return;
    setState('closing');
    props.onCloseTooltipMenu?.();
  };
  const toggle = () => (state === 'open' ? hideModal() : openModal());
  // Without a list of dependencies the handle is renewed with each rendering, so its methods see
  // the current `state`.
  useImperativeHandle(ref, () => ({ toggle, openModal, hideModal }));

  return (
    <>
      <Touchable
        ref={wrapper}
        style={componentWrapperStyle}
        activeOpacity={1}
        onPress={toggle}
        onLongPress={toggle}
        delayLongPress={props.delayLongPress ?? 100}
        hitSlop={15}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={state === 'open'}
      >
        <Animated.View style={[componentContainerStyle, { opacity: rest }]}>{buttonComponent}</Animated.View>
      </Touchable>
      {state !== 'closed' && Bubble && (
        <Floating level={level} isLeaving={state === 'closing'} onBack={props.onRequestClose ?? hideModal}>
          <Bubble
            {...props}
            isOpen={state === 'open'}
            opacity={opacity}
            isAbove={isAbove}
            onPlaced={setAbove}
            measureButton={(done) => wrapper.current?.measureInWindow(done)}
            close={hideModal}
            onClosed={() => setState('closed')}
          />
        </Floating>
      )}
    </>
  );
}
