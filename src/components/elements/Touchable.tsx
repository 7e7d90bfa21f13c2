import { createContext, type ReactNode, type Ref, useContext, useLayoutEffect, useRef } from 'react';
import {
  type AccessibilityRole,
  type Role,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { type EventParams, logEvent } from '../../foundation/logEvent';
import { showAlert } from '../../foundation/popup';
// biome-ignore lint/style/noRestrictedImports: looked up at the press, never drawn here
import { t } from '../../foundation/texts/i18n';
import { network } from '../../platform/network';
import { isDoubleTap } from '../layers/floating';
import { useFingerArea } from './useFingerArea';
import WaveSpinner from './WaveSpinner';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'onPress' | 'onLongPress' | 'role'> {
  /** What it is to a screen reader, when no button. */
  role?: Extract<Role, AccessibilityRole>;
  onPress?: () => void;
  onLongPress?: () => void;
  /** Dims the element and lets no press through. */
  disable?: boolean;
  /** Shows a spinner in place of the content and lets no press through. */
  loading?: boolean;
  spinColor?: string;
  /** Acts only while the device is connected, and says so otherwise. */
  preCheckInternet?: boolean;
  /** Logged after `onPress` has returned. */
  eventName?: string;
  eventParams?: EventParams;
  children?: ReactNode;
  ref?: Ref<View>;
}

const versioned = (eventName: string) => (eventName.includes('V2_') ? eventName : `V1_${eventName}`);

function act({ onPress, disable, loading, eventName, eventParams }: TouchableProps): void {
  if (!onPress || disable || loading) return;
  onPress();
  if (eventName) logEvent(versioned(eventName), eventParams);
}

/** Screen readers take a button as a whole, and a browser allows none inside another. */
const InsideButton = createContext(false);

/** The client's pressable. To keep pressables inside it reachable for screen readers, give it `accessible={false}`. */
export default function Touchable(props: TouchableProps) {
  const {
    onPress,
    onLongPress,
    style,
    activeOpacity,
    disable,
    loading,
    spinColor,
    preCheckInternet,
    eventName,
    eventParams,
    children,
    role,
    ...others
  } = props;
  const isInside = useContext(InsideButton);
  const isButton = Boolean(onPress || onLongPress) && others.accessible !== false && !isInside;
  const latest = useRef(props);
  const isAsking = useRef(false);
  const actedAt = useRef(0);
  useLayoutEffect(() => {
    latest.current = props;
  });

  const press = () => {
    actedAt.current = Date.now();
    act(props);
  };

  const actWhenConnected = async () => {
    // The second press of two may come after the answer, or when "Next" has become "Book"
    if (isAsking.current || isDoubleTap(actedAt.current)) return;
    isAsking.current = true;
    // Without an answer nothing happens, as if the press had missed
    const isConnected = await network.isConnected().catch(() => undefined);
    isAsking.current = false;
    if (isConnected) {
      actedAt.current = Date.now();
      act(latest.current);
    } else if (isConnected === false) showAlert('', t('no_internet'));
  };

  return (
    <TouchableOpacity
      // Phones know `accessibilityRole` alone
      accessibilityRole={role ?? (isButton ? 'button' : undefined)}
      accessible={isButton}
      // The Tab key stops only where a press does something
      focusable={Boolean(onPress || onLongPress)}
      aria-busy={loading}
      disabled={disable || loading}
      style={[{ opacity: disable ? 0.4 : 1 }, style]}
      activeOpacity={activeOpacity || 0.9}
      // Always there, so that a press held long is no press
      onLongPress={() => onLongPress?.()}
      onPress={() => (preCheckInternet ? void actWhenConnected() : press())}
      {...useFingerArea()}
      {...others}
    >
      <InsideButton value={isInside || isButton}>
        {loading ? (
          <View>
            {/* Still the button's name, and as wide */}
            <View style={styles.unseen}>{children}</View>
            <WaveSpinner color={spinColor} />
          </View>
        ) : (
          children
        )}
      </InsideButton>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ unseen: { height: 0, overflow: 'hidden' } });
