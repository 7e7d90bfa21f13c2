import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { EventParams } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Action {
  onPress?: () => void;
  eventName: string;
  eventParams: EventParams;
}

interface Props {
  /** Of the test, for screen readers. */
  name: string;
  remove: Action;
  /** The same for somebody else; absent where a line can only go. */
  add?: Action;
  /** Of the same test, where the first button takes only one away. */
  count?: number;
}

/** What can be done with a line of a cart. */
export default function LineButtons({ name, remove, add, count }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.box}>
      <Touchable
        {...remove}
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel={`${t('remove')}, ${name}`}
        testID={count === undefined ? 'remove-line' : 'less'}
      >
        {count === undefined ? (
          <Image source={Images.ICON_TRASH} style={styles.icon} alt="" />
        ) : (
          <View style={styles.minus} />
        )}
      </Touchable>
      {add && (
        <>
          <Text style={Fonts.text16Semi}>{count ?? 1}</Text>
          <Touchable
            {...add}
            style={styles.button}
            accessibilityRole="button"
            accessibilityLabel={`${t('add_to_cart')}, ${name}`}
            testID="add-line"
          >
            <Image source={Images.IC_PLUS} tintColor={Colors.lightBlue} style={styles.plus} alt="" />
          </Touchable>
        </>
      )}
    </View>
  );
}

const BOX = scale(38);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BOX,
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  button: { width: scale(44), height: BOX, alignItems: 'center', justifyContent: 'center' },
  icon: { width: scale(18), height: scale(18), resizeMode: 'contain' },
  minus: { width: scale(12), height: 1.5, backgroundColor: Colors.lightBlue },
  plus: { width: scale(26), height: scale(26), resizeMode: 'contain' },
});
