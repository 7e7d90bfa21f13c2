import { Image, StyleSheet, View } from 'react-native';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** Whether something has come into the wallet or left it. */
export default function DirectionMark({ hasCome }: { hasCome: boolean }) {
  return (
    <View style={[styles.disc, hasCome && styles.come]}>
      <Image
        source={hasCome ? Images.icon_down_wallet : Images.icon_up_wallet}
        tintColor={hasCome ? Colors.seaGreen : Colors.white}
        style={styles.arrow}
        resizeMode="contain"
        alt=""
      />
    </View>
  );
}

const DISC = scale(40);

const styles = StyleSheet.create({
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#A0A6B1',
  },
  come: { backgroundColor: Colors.alabaster },
  arrow: { width: scale(20), height: scale(20) },
});
