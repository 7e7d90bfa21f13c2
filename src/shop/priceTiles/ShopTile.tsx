import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { pictureOf } from './pictureOf';
import SavingPill from './SavingPill';

/** What both tiles of the older shops take. */
export interface TileProps {
  item: ShopService;
  /** Without it no prices are shown. */
  isActivePayment: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The former price stands below the one that counts. */
  verticalPrice?: boolean;
  /** Stands out among the others. */
  isRivOruv?: boolean;
  /** Also shows the name that a partner's bank gives it. */
  displayName?: boolean;
}

interface Props extends Omit<TileProps, 'isActivePayment' | 'verticalPrice'> {
  onPress: () => void;
  saving?: number;
  savingColor?: string;
  /** The price, or what stands in its place. */
  children?: ReactNode;
}

/** An item of the shop as one of two in a row. */
export default function ShopTile(props: Props) {
  const { item, imageStyle, containerStyle, isRivOruv, displayName, onPress, saving, savingColor, children } = props;
  const { Common, Fonts } = useTheme();
  return (
    <Touchable
      style={[Common.shadowReport, styles.tile, containerStyle]}
      onPress={onPress}
      eventName={AnalyticTracking.shop.CLICK_PRODUCT_DETAIL}
      eventParams={AnalyticTrackingParams.ShopScreen.onClickProductDetail(item)}
      testID={`item-${item.id}`}
    >
      <Picture source={pictureOf(item)} style={[styles.picture, imageStyle]} />
      <View style={styles.words}>
        <Text nOfLines={2} style={isRivOruv ? [Fonts.text16Bold, styles.outstanding] : Fonts.text16Semi}>
          {item.display_name || item.name}
        </Text>
        {displayName && Boolean(item.voz_display_name) && <Text style={Fonts.text14}>{item.voz_display_name}</Text>}
        {Boolean(item.hint_text) && (
          <Text nOfLines={2} style={[Fonts.text12, styles.hint]}>
            {item.hint_text}
          </Text>
        )}
        {children && <View style={styles.price}>{children}</View>}
      </View>
      {saving !== undefined && <SavingPill saving={saving} color={savingColor} style={styles.saving} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: percentOfWidth(44.4),
    marginRight: percentOfWidth(2.6),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  picture: {
    width: '100%',
    height: percentOfWidth(32.8),
    borderTopLeftRadius: scale(10),
    borderTopRightRadius: scale(10),
    backgroundColor: Colors.brilliantWhite,
  },
  words: { flexGrow: 1, padding: scale(12) },
  outstanding: { color: Colors.janitor },
  hint: { marginTop: scale(2), color: Colors.dimGray },
  // At the foot, level with that of the tile beside it
  price: { marginTop: 'auto', paddingTop: scale(8) },
  saving: { position: 'absolute', top: scale(8), right: scale(8) },
});
