/*
 * Places popovers at the corners, in the middle and near the end of the window, to see where the
 * bubble goes when room is short. A small helper builds them all from the same icon and
 * explanation, and each case overrides just what it is about. The page fills the window itself
 * instead of using the States wrapper, as the positions are the point.
 */
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../src/components/elements/Text';
import PopoverTooltip from '../../src/components/popover/PopoverTooltip';
import { showAlert } from '../../src/foundation/popup';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { Images } from '../../src/foundation/theme/Images';
import { State } from '../States';

/**
 * Covers both forms of a label, a text with bold markup and a function that returns an element.
 */
const menu = [
  { label: 'Phiên bản báo cáo: <b>2.1</b>', onPress: () => showAlert('', 'Version 2.1') },
  { label: () => <Text>Thông tin báo cáo</Text>, onPress: () => undefined },
];

export default function PopoverTooltipPage() {
  const { t } = useTexts();
  // Built inside the component because its text comes from the useTexts hook.
  const explanation = [{ label: t('test_report.risk_tooltip'), onPress: () => undefined }];
  const icon = (id: string) => (
    <View testID={id}>
      <Image source={Images.IC_CAUTION} style={styles.icon} />
    </View>
  );
  // The props are spread last, so a case can replace the default items or label. The id serves as
  // both test id and accessibility label and must differ between popovers.
  const popover = (id: string, props: Partial<ComponentProps<typeof PopoverTooltip>> = {}) => (
    <PopoverTooltip buttonComponent={icon(id)} accessibilityLabel={id} items={explanation} {...props} />
  );

  // The long case repeats the first menu row 30 times to outgrow the window. The filter drops
  // empty entries, so the list holds items only.
  return (
    <View style={styles.page}>
      <State name="At the corners: no room above, the bubble ends at the window's edge">
        <View style={styles.row}>
          {popover('top-left')}
          {popover('top-right', { items: menu, labelContainerStyle: { borderBottomWidth: 1 } })}
        </View>
      </State>
      <State name="Above, below, springing, without a triangle">
        <View style={styles.row}>
          {popover('above')}
          {popover('below', { setBelow: true })}
          {popover('spring', { animationType: 'spring', buttonComponentExpandRatio: 1.4 })}
          {popover('plain', { hideTriang: true, items: menu })}
        </View>
      </State>
      <State name="Near the end; longer than the window">
        <View style={styles.row}>
          {popover('bottom', { setBelow: true })}
          {popover('long', {
            items: Array.from({ length: 30 }, () => menu[0] ?? explanation[0]).filter((item) => !!item),
          })}
        </View>
      </State>
    </View>
  );
}

/**
 * With flex 1 and space-between the first group goes to the top edge and the last to the bottom,
 * and the rows push their icons to the sides. The corner cases depend on this.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  icon: { width: 20, height: 20 },
});
