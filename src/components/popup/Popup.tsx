/*
 * Draws the popup that `foundation/popup` asks for, as an alert, a modal card or a sheet over a
 * dimmed ground, and decides what a button, a press outside or the Back key does to it. On mount
 * it registers the functions that show and dismiss. The user's ways out meet in `close`, which
 * runs the callback first and then has the popup dismissed.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { dismissPopup, type PopupContent, popupClosesOnBackKey, registerPopupHost } from '../../foundation/popup';
import { Colors } from '../../foundation/theme/Colors';
import AboveKeyboard from '../../platform/keyboard/AboveKeyboard';
import Backdrop from '../layers/Backdrop';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import { useFade } from '../motion';
import AlertCard from './AlertCard';
import ModalCard from './ModalCard';
import SheetCard, { SLIDE_TIME } from './SheetCard';

interface Shown {
  /**
   * Key of the drawn surface: a popup that replaces another is mounted anew and inherits no state,
   * such as a sheet's slide.
   */
  id: number;
  content: PopupContent;
  width: number;
}

/** The one popup above all screens, mounted once. `foundation/popup` opens and closes it. */
export default function Popup() {
  const [shown, setShown] = useState<Shown>();
  const [isSliding, setSliding] = useState(false);
  // The current popup, known at once. Handlers and timers hold the `shown` of their own render and
  // compare it with this.
  const latest = useRef<Shown>(undefined);
  // `isPresent` may outlast `shown`; then only the dimmed ground is drawn, without card or
  // backdrop.
  const { opacity, isPresent } = useFade(shown !== undefined);

  // Layout effects run before the ordinary effects of the same commit, so a popup opened from one
  // of those finds its host.
  useLayoutEffect(() => {
    let count = 0;
    const put = (next?: Shown) => {
      latest.current = next;
      setShown(next);
      // Without this, a sheet opened during another's slide would begin as a leaving one.
      setSliding(false);
    };
    return registerPopupHost({
      show: (content, width) => put({ id: ++count, content, width }),
      dismiss: () => put(),
    });
  }, []);

  /** A popup answers once, and one that its callback opens stays. */
  const close = (popup: Shown, callback?: () => void) => {
    // Compared by identity: a second press, or the timer of a sheet replaced meanwhile, holds an
    // old object and ends here.
    if (latest.current !== popup) return;
    try {
      callback?.();
    } finally {
      // Asked again, as the callback may have opened another popup; in `finally`, so that a
      // callback that throws doesn't leave its own standing.
      if (latest.current === popup) dismissPopup();
    }
  };

  const pressOutside = (popup: Shown) => {
    const { content } = popup;
    if (content.kind === 'sheet') {
      setSliding(true);
      setTimeout(() => close(popup), SLIDE_TIME);
    } else if (content.kind === 'modal') {
      // An `onBackdrop` of `false` becomes `undefined`: the card closes and calls nobody.
      close(popup, content.onBackdrop || undefined);
    } else if (content.dismissOnBackdrop) {
      const [label, ...furtherLabels] = content.labels;
      // `['Buy']` answers 'Buy'. `['OK']` and `['Yes', 'No']` close without an answer, the latter
      // because a press outside chooses neither.
      const isAnswer = label !== undefined && label !== 'OK' && furtherLabels.length === 0;
      close(popup, () => isAnswer && content.onPress?.(label));
    }
  };

  const pressBack = (popup: Shown) => {
    // Closes without calling back, even an alert that a press outside would leave open.
    if (popupClosesOnBackKey()) close(popup);
    else pressOutside(popup);
  };

  if (!isPresent) return null;
  return (
    <Floating level={Level.popup} isLeaving={!shown} onBack={() => shown && pressBack(shown)}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity }]} pointerEvents="none" />
      {shown && (
        <AboveKeyboard key={shown.id} style={styles.surface}>
          <Backdrop
            onPress={() => pressOutside(shown)}
            closes={shown.content.kind !== 'alert' || shown.content.dismissOnBackdrop}
            testID="popup-backdrop"
          />
          {shown.content.kind === 'alert' && (
            <AlertCard
              {...shown.content}
              width={shown.width}
              appearance={opacity}
              onPress={(label) => close(shown, () => shown.content.kind === 'alert' && shown.content.onPress?.(label))}
            />
          )}
          {shown.content.kind === 'modal' && <ModalCard {...shown.content} appearance={opacity} />}
          {shown.content.kind === 'sheet' && <SheetCard isLeaving={isSliding}>{shown.content.content}</SheetCard>}
        </AboveKeyboard>
      )}
    </Floating>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: Colors.lightFade },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
