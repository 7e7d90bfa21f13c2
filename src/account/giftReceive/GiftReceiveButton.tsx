import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { CONTACT_BUTTON, CONTACT_START } from '../../components/floating/buttonBounds';
import FloatingButton from '../../components/floating/FloatingButton';
import LeaningSign from '../../components/floating/LeaningSign';
import { useFade } from '../../components/motion';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

const BUTTON = scale(50);
/** At the left edge, in line with the contact button: it covers no tab, field or arrow. */
const START = { x: percentOfWidth(5), y: CONTACT_START.y + (CONTACT_BUTTON - BUTTON) / 2 };
const GAP = scale(8);
/** For which the button says what it is. */
const LABEL_MS = 6000;

interface Props {
  /** How many things the gift holds. */
  count: number;
  onPress: () => void;
}

/** Floats over all screens while a gift waits. */
export default function GiftReceiveButton({ count, onPress }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const [isLabelled, setLabelled] = useState(true);
  const label = useFade(isLabelled);
  useEffect(() => {
    const timer = setTimeout(() => setLabelled(false), LABEL_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FloatingButton
      {...START}
      onShortPressRelease={onPress}
      accessibilityLabel={t('gift_receive.you_received')}
      testID="button-gift"
      leaning={
        !label.isPresent && (
          <LeaningSign isLeft colors={[Colors.pathogenicColor, Colors.pathogenicColor]}>
            <Image source={Images.IC_GIFT} style={styles.sign} />
          </LeaningSign>
        )
      }
      leansLeft
    >
      <View style={styles.row}>
        <View style={[styles.button, Common.shadowBig]}>
          <Image source={Images.IC_GIFT} style={styles.picture} />
          {count > 1 && (
            <View style={styles.badge}>
              <Text style={[Fonts.text8Semi, styles.count]}>{count}</Text>
            </View>
          )}
        </View>
        {label.isPresent && (
          <Animated.View style={[styles.label, Common.shadowBig, { opacity: label.opacity }]}>
            <Text nOfLines={2} style={Fonts.text12Semi}>
              {t('gift_receive.you_received')}
            </Text>
          </Animated.View>
        )}
      </View>
    </FloatingButton>
  );
}

const BADGE = scale(12);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: Colors.pathogenicColor,
  },
  picture: { width: scale(25), height: scale(25) },
  sign: { width: scale(14), height: scale(14) },
  badge: {
    position: 'absolute',
    top: scale(6),
    right: scale(6),
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.white,
  },
  count: { color: Colors.pathogenicColor },
  label: {
    marginLeft: GAP,
    // Ends before the contact button
    maxWidth: CONTACT_START.x - START.x - BUTTON - 2 * GAP,
    paddingVertical: scale(4),
    paddingHorizontal: scale(12),
    borderRadius: scale(14),
    backgroundColor: Colors.white,
  },
});
