import { Image, StyleSheet } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import ImageZoom from '../../components/imageZoom/ImageZoom';
import DialogBox from '../../components/layers/DialogBox';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { phone } from '../../foundation/theme/phone';

interface Props {
  address: string;
  /** Width to height. */
  shape: number;
  label: string;
  onClose: () => void;
}

/** A picture over the whole window, to be enlarged and moved. */
export default function PictureZoom({ address, shape, label, onClose }: Props) {
  const { t } = useTexts();
  return (
    <Floating level={Level.dialog} onBack={onClose}>
      <DialogBox style={styles.window} aria-label={label} testID="zoomed-picture">
        <ImageZoom
          imageWidth={Dimens.screenWidth}
          imageHeight={Dimens.screenWidth / shape}
          source={{ uri: address }}
          label={label}
          style={StyleSheet.absoluteFill}
          buttonsBottom={Dimens.tabBarPaddingBottom + 16}
        />
        <Touchable style={styles.close} onPress={onClose} accessibilityLabel={t('close')}>
          <Image source={Images.IC_CLOSE} tintColor="white" style={styles.cross} />
        </Touchable>
      </DialogBox>
    </Floating>
  );
}

const { navBarPaddingTop } = Dimens;
const closeTop = phone.os === 'ios' ? (navBarPaddingTop > 20 ? 60 : 26) : navBarPaddingTop + 20;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.white },
  close: {
    position: 'absolute',
    top: closeTop,
    right: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.gray20,
  },
  cross: { width: 20, height: 20 },
});
