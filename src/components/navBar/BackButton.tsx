/*
 * Draws the arrow of a bar, or an icon given in its place, and hands a press on to `onPress`. Each
 * press is first held against the time of the last accepted one, which the module keeps for all
 * instances, so it outlives the page that was left.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import type { EventParams } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Touchable from '../elements/Touchable';
import { isDoubleTap } from '../layers/floating';
import { itemBox } from './itemBox';

interface Props {
  icon?: ImageSourcePropType;
  /**
   * Black when absent or empty.
   */
  color?: string;
  eventParams: EventParams;
  onPress: () => void;
}

/** One for all bars: after a press the arrow of the next page lies under the same finger. */
let pressedAt = 0;

export default function BackButton({ icon, color, eventParams, onPress }: Props) {
  const { t } = useTexts();
  const press = () => {
    // A refused press leaves `pressedAt` as it was, so the wait counts from the last accepted
    // press and further tapping doesn't prolong it.
    if (isDoubleTap(pressedAt)) return;
    pressedAt = Date.now();
    onPress();
  };

  return (
    <Touchable
      style={itemBox}
      onPress={press}
      eventName="TAPPED_BACK_BTN"
      eventParams={eventParams}
      accessibilityLabel={t('back')}
      testID="button-back"
    >
      <Image
        // Safari keeps the colour in which it has drawn a picture first
        key={color}
        source={icon ?? Images.IC_ARROW_LEFT_NAV}
        resizeMode="contain"
        tintColor={color || Colors.black}
        style={[styles.icon, icon ? styles.ownIcon : styles.arrow]}
      />
    </Touchable>
  );
}

/**
 * An own icon gets a square, the arrow a box higher than wide.
 */
const styles = StyleSheet.create({
  icon: { marginLeft: percentOfWidth(3) },
  ownIcon: { width: percentOfWidth(5), height: percentOfWidth(5) },
  arrow: { width: scale(10), height: scale(16) },
});
