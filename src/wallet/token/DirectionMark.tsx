import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** Whether something has come into the wallet or left it; an empty place while nobody knows. */
export default function DirectionMark({ hasCome }: { hasCome?: boolean }) {
  if (hasCome === undefined) return <View style={styles.mark} />;
  return (
    <Image
      source={hasCome ? Images.icon_down_wallet : Images.icon_up_wallet}
      style={styles.mark}
      resizeMode="contain"
      alt=""
    />
  );
}

const styles = StyleSheet.create({ mark: { width: scale(40), height: scale(40) } });
