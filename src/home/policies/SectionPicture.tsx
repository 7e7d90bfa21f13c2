/*
 * Shows a section's picture, a button that enlarges it and the steps in words below. The button
 * and the enlarged view both wait for the shape that ImageView reports after loading. The list
 * doesn't depend on the picture, so its steps can be read even if the picture fails to load.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import ImageView from '../../components/pictures/ImageView';
import type { ProcessStep } from '../../core/content/policies';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import PictureZoom from './PictureZoom';

interface Props {
  /**
   * Used for the small picture and the enlarged one alike.
   */
  address: string;
  /** What it is about. */
  label: string;
  /** What it shows, in words. */
  steps: readonly ProcessStep[];
}

/** A flowchart, too fine to be read at the width of a phone, and the same steps as a list. */
export default function SectionPicture({ address, label, steps }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Undefined until the picture has loaded. PictureZoom needs this number, so there is nothing to
  // press before it is known.
  const [shape, setShape] = useState<number>();
  // PictureZoom is mounted only while this is true; its onClose sets it back.
  const [isZoomed, setZoomed] = useState(false);

  // Step titles are the keys of the list, so they must differ within one picture. A step with a
  // question gets the answer's consequence appended after a space: "Tessaron checks the payment
  // with the bank. If it has not arrived, choose again how to pay."
  return (
    <>
      <View style={styles.picture}>
        <ImageView source={{ uri: address }} width={Dimens.screenWidth - 40} alt={label} onLoadDone={setShape} />
        {shape !== undefined && (
          <Touchable
            style={styles.zoom}
            onPress={() => setZoomed(true)}
            accessibilityLabel={t('zoom_in')}
            testID="zoom-picture"
          >
            <Image source={Images.IC_PLUS} tintColor="white" style={styles.plus} />
          </Touchable>
        )}
      </View>
      <View style={styles.steps} role="list">
        {steps.map(({ title, text, question }) => (
          <View key={title} role="listitem">
            <Text style={Fonts.text16Semi}>{title}</Text>
            <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{question ? `${text} ${question.inWords}` : text}</Text>
          </View>
        ))}
      </View>
      {isZoomed && shape !== undefined && (
        <PictureZoom address={address} shape={shape} label={label} onClose={() => setZoomed(false)} />
      )}
    </>
  );
}

/**
 * The picture's box is centred and so shrinks to the width of the image; the zoom button, placed
 * absolutely within it, lands in the image's own corner.
 */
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
  steps: { marginTop: scale(24), gap: scale(12) },
});
