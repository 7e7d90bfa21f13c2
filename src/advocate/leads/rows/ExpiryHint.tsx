/*
 * Draws a small label with an info icon that opens a tooltip below itself. It is made to stand
 * above a list of LeadRow with `showsDays`, and its right margin is tied to the measures of that
 * row.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Text from '../../../components/elements/Text';
import PopoverTooltip from '../../../components/popover/PopoverTooltip';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Heads the days that stand in the rows below, and explains them. */
export default function ExpiryHint({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // The button is announced with label and explanation together, so the explanation can be heard
  // without opening the tooltip. Its single item is there to be read, which is why its onPress
  // does nothing.
  return (
    <View style={[styles.hint, style]}>
      <PopoverTooltip
        setBelow
        accessibilityLabel={`${t('affiliate.expired_in')}: ${t('affiliate.number_day_expired')}`}
        buttonComponent={
          <View style={styles.row}>
            <Text style={[Fonts.text12, Fonts.textDimGray]}>{t('affiliate.expired_in')}</Text>
            <Image source={Images.IC_INFO} style={styles.icon} resizeMode="contain" alt="" />
          </View>
        }
        items={[{ label: t('affiliate.number_day_expired'), onPress: () => undefined }]}
        tooltipContainerStyle={{ width: percentOfWidth(60) }}
      />
    </View>
  );
}

/**
 * The margin of 24 is the chevron of LeadRow, 12 wide, plus the 12 left of it. Change them
 * together, or the label no longer ends where the days do. The side padding of the rows isn't
 * included.
 */
const styles = StyleSheet.create({
  // Over the days, which end before the chevron
  hint: { alignSelf: 'flex-end', marginRight: scale(24) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(36) },
  icon: { width: scale(14), height: scale(14), marginLeft: scale(6) },
});
