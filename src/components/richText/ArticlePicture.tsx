/*
 * Draws a picture in a frame whose proportions come from the markup, then from the loaded file,
 * and from a usual shape while neither is known. If loading fails, a substitute fills the frame
 * instead. With a `link` the picture can be pressed and opens that address outside.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { openExternal } from '../../platform/openExternal';
import Touchable from '../elements/Touchable';
import Picture from '../pictures/Picture';
import type { PictureBox } from './boxes';

/** Until a picture tells its own. */
const USUAL_SHAPE = 8 / 5;

interface Size {
  width: number;
  height: number;
}

/** A picture of an article, in its own proportions and at most as wide as the text. */
export default function ArticlePicture({ address, label, width, height, link, style }: PictureBox) {
  // Takes both measures or none: with one missing or 0 there is no ratio, and the frame waits for
  // the file.
  const [size, setSize] = useState<Size | undefined>(width && height ? { width, height } : undefined);
  const [hasFailed, setFailed] = useState(false);
  // Stands after the hooks, which must run in the same order in each render.
  if (!address) return null;

  // A loaded file overrules the markup: 400 by 200 there and a file of 800 by 800 end as a square.
  // Once loading has failed, the substitute's size is ignored.
  const picture = (
    <Picture
      source={hasFailed ? Images.BG_IMG_NO : address}
      style={styles.picture}
      contentFit={hasFailed ? 'cover' : 'contain'}
      alt={label}
      onLoad={({ source }) => !hasFailed && source.width > 0 && setSize(source)}
      onError={() => setFailed(true)}
    />
  );
  // 800 by 400 gives a ratio of 2; in a column of 360, `maxWidth` narrows the frame and the ratio
  // makes it 180 high.
  const shape = size ? { width: size.width, aspectRatio: size.width / size.height } : styles.waiting;
  return (
    <View style={[styles.frame, shape, style]}>
      {link ? (
        <Touchable accessibilityRole="link" aria-label={label} onPress={() => openExternal(link)}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', alignSelf: 'center', backgroundColor: Colors.whiteSmokeF8, overflow: 'hidden' },
  waiting: { width: '100%', aspectRatio: USUAL_SHAPE },
  picture: { width: '100%', height: '100%' },
});
