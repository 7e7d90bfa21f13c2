import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { BUTTON_BOUNDS } from '../../components/floating/buttonBounds';
import Draggable from '../../components/floating/Draggable';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Below the header, whose back arrow it would cover. */
const START = { x: percentOfWidth(5), y: Dimens.navBarHeight + scale(10) };

interface Props {
  /** How many things the gift holds. */
  count: number;
  onPress: () => void;
}

/** Floats over all screens while a gift waits. */
export default function GiftReceiveButton({ count, onPress }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Floating level={Level.button}>
      <Draggable
        {...START}
        {...BUTTON_BOUNDS}
        onShortPressRelease={onPress}
        accessibilityLabel={t('gift_receive.you_received')}
        testID="button-gift"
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
          <View style={[styles.label, Common.shadowBig]}>
            <Text nOfLines={1} style={Fonts.text12Semi}>
              {t('gift_receive.you_received')}
            </Text>
          </View>
        </View>
      </Draggable>
    </Floating>
  );
}

const BUTTON = scale(50);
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
    marginLeft: scale(8),
    paddingVertical: scale(4),
    paddingHorizontal: scale(12),
    borderRadius: scale(14),
    backgroundColor: Colors.white,
  },
});
