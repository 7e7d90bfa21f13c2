import type { ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import Picture from './Picture';

interface Props {
  source: { uri?: string | null };
  /** The height follows from the picture's own proportions. */
  width: number;
  /** Of the box around the picture and of the picture itself. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageContentFit;
  /** What it tells, when no text beside it does. */
  alt?: string;
  /** Called when loading has ended: with the picture's width to its height, or without when it failed. */
  onLoadDone?: (shape?: number) => void;
}

/** A picture from the service, with others in its place while it loads and when it can't. */
export default function ImageView(props: Props) {
  const { uri } = props.source;
  // Anything but an address would load for ever. Another one begins anew
  return <RemotePicture key={uri} {...props} source={{ uri: typeof uri === 'string' ? uri : undefined }} />;
}

function RemotePicture({ source: { uri }, width, style, resizeMode = 'contain', alt, onLoadDone }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [ratio, setRatio] = useState(1);

  return (
    <View style={style}>
      {Boolean(uri) && state === 'loading' && (
        <Picture source={Images.BG_IMG_LOADING} style={{ width, height: width / 2 }} contentFit="cover" />
      )}
      {Boolean(uri) && state === 'failed' && (
        <Picture source={Images.BG_IMG_NO} style={[{ width, height: width / 2 }, style]} contentFit="cover" />
      )}
      {state !== 'failed' && (
        <Picture
          source={uri}
          alt={alt}
          style={
            state === 'loading' ? [styles.waiting, { width, height: width }] : [{ width, height: width / ratio }, style]
          }
          contentFit={resizeMode}
          onLoad={({ source }) => {
            const shape = source.width / source.height || 1;
            setRatio(shape);
            setState('loaded');
            onLoadDone?.(shape);
          }}
          onError={() => {
            setState('failed');
            onLoadDone?.();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android shrinks a picture to its box and reports the shrunk size: a flat box would falsify the proportions
  waiting: { position: 'absolute', opacity: 0 },
});
