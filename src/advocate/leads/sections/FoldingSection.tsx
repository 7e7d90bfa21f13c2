/*
 * Draws a titled section whose content is cut to a given height until it is opened. One boolean
 * drives it all: FoldingBox, the arrow, the wording of the link and the fade over the last lines.
 * `seeMore` picks the look: left out, there are arrow and fade; with `always` a link below
 * replaces both; with `never` none of the three is drawn. The head can be pressed in each case.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import FoldingBox from '../../../components/choices/FoldingBox';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { useDuration } from '../../../components/motion';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  title: string;
  /** What is seen of the content before it is opened. */
  closedHeight?: number;
  /** A link below the content opens it: `always` there, or never since all is seen already. */
  seeMore?: 'always' | 'never';
  children: ReactNode;
  /**
   * Also names the head: `lead-holder` gives `lead-holder-head`. Without it the head has no testID
   * either.
   */
  testID?: string;
}

/** A part of a page that shows its first lines until somebody wants to see all. */
export default function FoldingSection({ title, closedHeight = TEASER, seeMore, children, testID }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Each section starts closed and keeps its own state, so opening one leaves the others as they
  // are.
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen(!isOpen);

  return (
    <View style={styles.section} testID={testID}>
      <Touchable style={styles.head} onPress={toggle} aria-expanded={isOpen} testID={testID && `${testID}-head`}>
        <Text role="heading" aria-level={2} style={[Fonts.text20Bold, Fonts.textGray20, styles.title]}>
          {title}
        </Text>
        {!seeMore && <Arrow isUp={isOpen} />}
      </Touchable>
      <FoldingBox isOpen={isOpen} closedHeight={closedHeight}>
        {children}
      </FoldingBox>
      {seeMore === 'always' && (
        <Touchable style={styles.more} onPress={toggle} testID="see-more">
          <Text style={[Fonts.text14Semi, { color: Colors.lightBlue }]}>{t(isOpen ? 'collapse' : 'see_more')}</Text>
        </Touchable>
      )}
      {!seeMore && !isOpen && (
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.75)', '#ffffff']}
          style={styles.fade}
          // The links of the first lines can be pressed through it
          pointerEvents="none"
        />
      )}
      <View style={styles.end} />
    </View>
  );
}

/**
 * Turns half around when the section opens, and back when it closes.
 */
function Arrow({ isUp }: { isUp: boolean }) {
  // Made once through the initializer and kept between renders; a new value each time would cut
  // off the turn that is running. It starts at the place that fits `isUp`, so the first effect has
  // nothing to move.
  const [turn] = useState(() => new Animated.Value(isUp ? 1 : 0));
  const duration = useDuration(300);
  useLayoutEffect(() => {
    const easing = Easing.bezier(0.4, 0, 0.2, 1);
    // Starts from wherever the value is: closed again halfway, the arrow turns back from there and
    // doesn't jump. A changed duration only heads for the same end again.
    Animated.timing(turn, { toValue: isUp ? 1 : 0, duration, easing, useNativeDriver: false }).start();
  }, [isUp, turn, duration]);
  // The value runs from 0 to 1 and is mapped evenly to the angle: 0.5 stands for 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Image source={Images.IC_COLLAPSE_DOWN_TXT} style={styles.arrow} resizeMode="contain" alt="" />
    </Animated.View>
  );
}

/**
 * Serves as the default closed height and as the height of the fade. With a larger `closedHeight`
 * the fade still covers only the lowest part. Its `bottom: 5` equals the height of `end`, which
 * keeps it on the content and off the strip below.
 */
const TEASER = scale(56);

const styles = StyleSheet.create({
  section: { marginTop: 10, backgroundColor: Colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: scale(15),
    paddingBottom: scale(5),
    paddingHorizontal: percentOfWidth(5),
  },
  title: { flex: 1 },
  arrow: { width: scale(20), height: scale(20) },
  more: { alignItems: 'center', justifyContent: 'center', height: scale(36), marginTop: scale(10) },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 5, height: TEASER },
  end: { height: 5 },
});
