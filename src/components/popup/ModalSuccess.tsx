/*
 * Fills its place with a white page and, while `visible`, lays a dimmed dialog layer with a
 * success card over it. The card stacks picture, heading, smaller text and the caller's content.
 * Nothing here holds state or handles a press, so the caller has to turn `visible` off, usually
 * from a button in `content`.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import DialogBox from '../layers/DialogBox';
import Floating from '../layers/Floating';
import { Level } from '../layers/floating';
import LayerTitle from '../layers/LayerTitle';
import NavBar from '../navBar/NavBar';

interface ModalSuccessProps {
  /** Stands in a bar of its own at the top. */
  title?: string;
  /**
   * Takes away only the card and its dimmed ground; the white page and the bar stay.
   */
  visible: boolean;
  image: ImageSourcePropType;
  /**
   * Side of the square that the picture is fitted into, uncropped whatever its proportions.
   */
  sizeImage: number;
  text: string;
  /**
   * An empty string counts as none, here and for `title`: `Boolean` turns it into `false`, which
   * React skips, where a bare string would land outside a text.
   */
  subTitle?: string;
  /** Under the texts, as a rule buttons: nothing else closes the card. */
  content?: ReactNode;
  /**
   * Laid over the heading's own style, so it wins there; `subTitle` isn't touched by it.
   */
  styleText?: StyleProp<TextStyle>;
}

/** A card that tells of a success, over an empty page. */
export default function ModalSuccess(props: ModalSuccessProps) {
  const { title, visible, image, sizeImage, text, subTitle, content, styleText } = props;
  return (
    <View style={styles.page}>
      {Boolean(title) && <NavBar title={title} barTintColor={Colors.white} />}
      {visible && (
        <Floating level={Level.dialog}>
          <View style={styles.dim}>
            <DialogBox style={styles.card}>
              <Image source={image} style={{ width: sizeImage, height: sizeImage }} resizeMode="contain" />
              <LayerTitle style={[styles.text, styleText]}>{text}</LayerTitle>
              {Boolean(subTitle) && <Text style={styles.subTitle}>{subTitle}</Text>}
              {content}
            </DialogBox>
          </View>
        </Floating>
      )}
    </View>
  );
}

/**
 * The side margins of 10.67 percent each leave the card about 78.66 percent of the width, and
 * `minWidth` keeps it from falling below 70 with short texts.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  dim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightFade },
  card: {
    alignItems: 'center',
    minWidth: percentOfWidth(70),
    marginHorizontal: percentOfWidth(10.67),
    paddingHorizontal: percentOfWidth(5.33),
    paddingVertical: percentOfWidth(16),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  text: { marginTop: scale(35), fontFamily: Fonts.BOLD_FONT, textAlign: 'center' },
  subTitle: {
    marginTop: scale(8),
    paddingHorizontal: 40,
    fontFamily: Fonts.ITALIC_FONT,
    fontSize: scale(12),
    color: Colors.textBlack,
    textAlign: 'center',
  },
});
