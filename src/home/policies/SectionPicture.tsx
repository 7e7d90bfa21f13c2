import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import ImageView from '../../components/pictures/ImageView';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';

interface Props {
  address: string;
  onZoom: () => void;
}

/** A flowchart: too fine to be read at the width of a phone. */
export default function SectionPicture({ address, onZoom }: Props) {
  return (
    <View style={styles.picture}>
      <ImageView source={{ uri: address }} width={Dimens.screenWidth - 40} />
      <Touchable style={styles.zoom} onPress={onZoom} testID="zoom-picture">
        <Image source={Images.IC_PLUS} tintColor="white" style={styles.plus} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 20 },
  zoom: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(36, 36, 36, 0.4)',
  },
  plus: { width: 30, height: 30 },
});
