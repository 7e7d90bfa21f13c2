/*
 * Shows a country as a row with flag, name and dial code, and hands the chosen country back when
 * pressed.
 */
import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { Fonts } from '../../foundation/theme/Fonts';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

interface Country {
  /** Its flag. */
  image: ImageSourcePropType;
  label: string;
  /** "+84" */
  dialCode: string;
}

/**
 * Item keeps the caller's own type, so onClickItem receives any further fields as well.
 */
interface Props<Item extends Country> {
  item: Item;
  /** Its name in the client's language. */
  name?: string;
  onClickItem: (item: Item) => void;
}

/**
 * The label steps in only when name is undefined; an empty name stays empty.
 */
function CountryCodeItem<Item extends Country>({ item, name = item.label, onClickItem }: Props<Item>) {
  return (
    <Touchable
      style={styles.row}
      onPress={() => onClickItem(item)}
      eventName={AnalyticTracking.account.SELECT_COUNTRY_CODE}
    >
      <Image source={item.image} style={styles.flag} />
      <Text nOfLines={2} style={styles.label}>
        {name}
      </Text>
      <Text style={styles.code}>{item.dialCode}</Text>
    </Touchable>
  );
}

/**
 * The type that memo returns has lost the parameter Item; the cast brings it back for callers.
 */
export default memo(CountryCodeItem) as typeof CountryCodeItem;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%', height: 50 },
  flag: { width: 40, height: 22, marginLeft: 16 },
  label: { flex: 1, marginLeft: 10, marginRight: 16, fontFamily: Fonts.SEMI_BOLD_FONT },
  code: { marginRight: 16 },
});
