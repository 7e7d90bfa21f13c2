/*
 * Shows the consent letter above two boxes and calls `onClickAccept` only when both are ticked.
 * Pressing the button too early brings up a message, which goes once the second of the boxes is
 * ticked. How far the letter has been scrolled decides nothing but the fade at its lower edge. The
 * ticks live in this component, so a popup opened anew starts with both boxes empty.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import TickBox from '../../components/choices/TickBox';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Nobody is tested without having agreed to it. */
export default function ModalAcceptConsentForm({ onClickAccept }: { onClickAccept: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Follows the first box alone; scrolling to the end doesn't set it.
  const [hasRead, setRead] = useState(false);
  const [hasAgreed, setAgreed] = useState(false);
  // Set by a press on the button, so the message doesn't greet somebody who has only just opened
  // the letter.
  const [isMissing, setMissing] = useState(false);
  // False at first, so the fade hints that there is more to read; each scroll event works it out
  // again.
  const [isAtEnd, setAtEnd] = useState(false);

  // Serves both boxes: `isTicked` is the state before the press and `other` that of the other box.
  // With the first ticked and the second not, pressing the second makes both true and clears the
  // message. Unticking never brings the message up; that waits for the button.
  const tick = (isTicked: boolean, other: boolean, set: (isTicked: boolean) => void) => {
    set(!isTicked);
    if (!isTicked && other) setMissing(false);
  };
  const accept = () => {
    // The button stays pressable with boxes empty, since the press is what explains the missing
    // ticks.
    if (!hasRead || !hasAgreed) {
      setMissing(true);
      return;
    }
    // Closes this popup before the caller goes on: dismissing afterwards could take down one that
    // `onClickAccept` has opened.
    dismissPopup();
    onClickAccept();
  };

  // The end counts as reached within scale(8) of it, which is the empty padding below the text. If
  // that is 8, a letter of 1000 in a view of 300 loses its fade from an offset of 692. The fade
  // lets touches through, so the letter can be scrolled beneath it.
  return (
    <View style={styles.card}>
      <LayerTitle style={[Fonts.text20Bold, styles.title]}>{t('str_policy_title')}</LayerTitle>
      <View>
        <ScrollView
          style={styles.letter}
          persistentScrollbar
          // Reached by the keyboard too, else its end couldn't be read there
          {...{ tabIndex: 0 }}
          scrollEventThrottle={100}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
            setAtEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - scale(8))
          }
          testID="consent-letter"
        >
          <HtmlParagraph htmlContent={t('str_policy_content')} FontStyle={Fonts.text12} containerStyle={styles.text} />
        </ScrollView>
        {!isAtEnd && (
          <LinearGradient colors={['rgba(255, 255, 255, 0)', Colors.white]} style={styles.fade} pointerEvents="none" />
        )}
      </View>
      <View style={styles.line} />
      <Agreement isTicked={hasRead} onPress={() => tick(hasRead, hasAgreed, setRead)} testID="button-accept-consent">
        {t('i_acknowledge_and')}
      </Agreement>
      <Agreement
        isTicked={hasAgreed}
        onPress={() => tick(hasAgreed, hasRead, setAgreed)}
        testID="button-accept-privacy-policy"
      >
        {t('i_have_read')}
        <Text style={[Fonts.text14, styles.named]}>{t('privacy_policy_1')}</Text>
        {t('and')}
        <Text style={[Fonts.text14, styles.named]}>{t('terms_of_service_1')}</Text>
      </Agreement>
      {isMissing && (
        <Text style={Fonts.txtErr} role="alert" accessibilityLiveRegion="polite">
          {t('please_provide_your')}
        </Text>
      )}
      <Button
        title={t('accept_create_profile')}
        onPress={accept}
        style={styles.accept}
        testID="button-accept-consent-form"
      />
    </View>
  );
}

/**
 * The tick is held by the modal; a row only shows it and reports the press.
 */
interface AgreementProps {
  isTicked: boolean;
  onPress: () => void;
  /**
   * Plain words mixed with Text elements; they end up inside one Text and so wrap as a single
   * paragraph.
   */
  children: ReactNode;
  testID: string;
}

/**
 * The whole row takes the press, not just the small box, and it carries the checkbox role and
 * state for screen readers.
 */
function Agreement({ isTicked, onPress, children, testID }: AgreementProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.agreement} onPress={onPress} role="checkbox" aria-checked={isTicked} testID={testID}>
      <View style={styles.box}>
        <TickBox isTicked={isTicked} />
      </View>
      <Text style={[Fonts.text14, styles.words]}>{children}</Text>
    </Touchable>
  );
}

/**
 * The letter takes at most 40 percent of the height, leaving room for the boxes and the button.
 * The fade stops scale(10) short of the right edge, the same strip that the text leaves free
 * beside the scrollbar. `words` needs its flex to wrap next to the box.
 */
const styles = StyleSheet.create({
  card: { padding: scale(20) },
  title: { marginBottom: scale(8) },
  letter: { maxHeight: percentOfHeight(40) },
  text: { paddingRight: scale(10), paddingBottom: scale(8) },
  fade: { position: 'absolute', left: 0, right: scale(10), bottom: 0, height: scale(32) },
  line: { height: 1, marginBottom: scale(8), backgroundColor: Colors.whisperGrey },
  agreement: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 44, paddingVertical: scale(6) },
  box: { marginTop: 1, marginRight: scale(14) },
  words: { flex: 1 },
  named: { color: Colors.janitor },
  accept: { marginTop: scale(8) },
});
