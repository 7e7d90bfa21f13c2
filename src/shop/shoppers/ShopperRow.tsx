import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { ShoppingProfile } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  profile: ShoppingProfile;
  isChosen: boolean;
  onChoose: () => void;
  onRename: () => void;
  onRemove: () => void;
}

const line = (path: string, colour: string) =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;
const PENCIL = line('M4 20h4l10.5 -10.5a2.828 2.828 0 1 0 -4 -4l-10.5 10.5v4M13.5 6.5l4 4', Colors.dimGray);
const BIN = line(
  'M4 7h16M10 11v6M14 11v6M5 7l1 12a2 2 0 0 0 2 2h8a2 2 0 0 0 2 -2l1 -12M9 7v-3a1 1 0 0 1 1 -1h4a1 1 0 0 1 1 1v3',
  Colors.brickRed,
);
const TICK = line('M5 12l5 5l10 -10', Colors.white);

/** Somebody for whom the user shops, in the list of the header. */
export default function ShopperRow({ profile, isChosen, onChoose, onRename, onRemove }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { shopfor } = AnalyticTracking;
  const eventParams = { ...profile };
  return (
    <View style={[styles.row, isChosen && styles.chosen]}>
      <Touchable
        style={styles.name}
        onPress={onChoose}
        role="radio"
        aria-checked={isChosen}
        eventName={shopfor.SELECT_SHOPFOR_PROFILE}
        eventParams={eventParams}
        testID={`shopper-${profile.id}`}
      >
        <Text nOfLines={1} style={Fonts.text16}>
          {profile.name}
        </Text>
      </Touchable>
      {profile.can_update_name && (
        <Touchable
          style={styles.icon}
          onPress={onRename}
          accessibilityLabel={`${t('shop_for_advocate.edit')}: ${profile.name ?? ''}`}
          eventName={shopfor.CLICK_EDIT_SHOPPING_PROFILE}
          eventParams={eventParams}
        >
          <SvgXml xml={PENCIL} width={scale(18)} height={scale(18)} />
        </Touchable>
      )}
      {profile.can_delete && !isChosen && (
        <Touchable
          style={styles.icon}
          onPress={onRemove}
          accessibilityLabel={`${t('cart_and_shop.delete')}: ${profile.name ?? ''}`}
          eventName={shopfor.CLICK_DELETE_SHOPPING_PROFILE}
          eventParams={eventParams}
        >
          <SvgXml xml={BIN} width={scale(18)} height={scale(18)} />
        </Touchable>
      )}
      {isChosen && (
        <View style={styles.tick}>
          <SvgXml xml={TICK} width={scale(12)} height={scale(12)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44), paddingRight: scale(8) },
  chosen: { backgroundColor: Colors.brilliantWhite },
  name: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', minHeight: scale(44), paddingLeft: scale(12) },
  icon: { width: scale(36), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  tick: {
    width: scale(20),
    height: scale(20),
    marginHorizontal: scale(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(10),
    backgroundColor: Colors.protectiveColor,
  },
});
