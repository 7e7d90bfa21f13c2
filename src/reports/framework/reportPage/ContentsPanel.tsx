/*
 * Slides no content of its own into the report but lists the entries it is given over a dimmed
 * page, fading in and out with `isOpen`. The parent owns that flag, and the backdrop, the back
 * action and a chosen entry all ask it to close through `onClose`. What an entry leads to is left
 * to its own `onPress`.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Backdrop from '../../../components/layers/Backdrop';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import { useFade } from '../../../components/motion';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

export interface ContentsEntry {
  /**
   * Cut to two lines when drawn, so long titles do not stretch the list.
   */
  label: string | undefined;
  /** Begins a part of the report. */
  isHeading?: boolean;
  /** Leads to the place, as a rule by `goTo` of `useAnchors`. */
  onPress: () => void;
}

interface Props {
  entries: readonly ContentsEntry[];
  isOpen: boolean;
  onClose: () => void;
}

/** What a long report holds, at the right edge of the screen. */
export default function ContentsPanel({ entries, isOpen, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // `isPresent` is what keeps the panel mounted, so that it can still fade out once `isOpen` is
  // false. During that time the window takes no touches, and an entry cannot be pressed a second
  // time.
  const { opacity, isPresent } = useFade(isOpen);
  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!isOpen} onBack={onClose}>
      <Animated.View style={[styles.window, { opacity }]} pointerEvents={isOpen ? 'auto' : 'none'}>
        <Backdrop onPress={onClose} testID="contents-backdrop" />
        <DialogBox aria-label={t('test_report.contents')} style={styles.panel} testID="contents">
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {entries.map(({ label, isHeading, onPress }, index) => (
              <Touchable
                key={index}
                style={[styles.entry, isHeading && styles.heading]}
                onPress={() => {
                  // Closing is asked for before the entry's own action, so the panel is already on
                  // its way out when the page moves.
                  onClose();
                  onPress();
                }}
              >
                <Text
                  nOfLines={2}
                  style={[isHeading ? Fonts.text14Semi : [Fonts.text14, Fonts.textDavyGrey], styles.text]}
                >
                  {label}
                </Text>
              </Touchable>
            ))}
            <View style={styles.end} />
          </ScrollView>
        </DialogBox>
      </Animated.View>
    </Floating>
  );
}

/**
 * The panel takes 66 percent of the width, and the rest shows the backdrop that closes it.
 * `content` starts below the height of the navigation bar because the panel reaches the top of the
 * screen, and `end` leaves room to scroll the last entry clear of the lower edge.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.lightFade },
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: percentOfWidth(66),
    backgroundColor: Colors.white,
  },
  content: { paddingTop: Dimens.navBarHeight, paddingHorizontal: scale(16) },
  entry: { minHeight: scale(40), justifyContent: 'center' },
  heading: { marginTop: scale(12) },
  text: { textAlign: 'right' },
  end: { height: scale(48) },
});
