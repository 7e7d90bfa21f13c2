import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import ImageZoom from '../../components/imageZoom/ImageZoom';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { phone } from '../../foundation/theme/phone';

interface Props {
  address: string;
  onClose: () => void;
}

/** A picture over the whole window, to be enlarged and moved. */
export default function PictureZoom({ address, onClose }: Props) {
  const { t } = useTexts();
  return (
    <Floating level={Level.dialog} onBack={onClose}>
      <View style={styles.window} testID="zoomed-picture">
        <ImageZoom
          imageWidth={Dimens.screenWidth}
          imageHeight={Dimens.screenWidth}
          source={{ uri: address }}
          style={StyleSheet.absoluteFill}
        />
        <Touchable style={styles.close} onPress={onClose} accessibilityLabel={t('close')}>
          <Image source={Images.IC_CLOSE} tintColor="white" style={styles.cross} />
        </Touchable>
      </View>
    </Floating>
  );
}

const { navBarPaddingTop } = Dimens;
const closeTop = phone.os === 'ios' ? (navBarPaddingTop > 20 ? 60 : 26) : navBarPaddingTop + 20;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.lightFade },
  close: { position: 'absolute', top: closeTop, right: 16 },
  cross: { width: 25, height: 25 },
});
