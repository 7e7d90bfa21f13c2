import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Picture from '../../components/pictures/Picture';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';

interface Props {
  address?: string;
  width: number;
}

/** A drawing is shown whole; a photograph, which is wider, fills its place. */
const PHOTOGRAPH = 1.3;

/** Twice as wide as high. */
export default function ProjectPicture(props: Props) {
  return <OnePicture key={props.address} {...props} />;
}

function OnePicture({ address, width }: Props) {
  const [shape, setShape] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const isMissing = !address || hasFailed;
  return (
    <Picture
      source={isMissing ? Images.BG_IMG_NO : address}
      contentFit={isMissing || shape > PHOTOGRAPH ? 'cover' : 'contain'}
      onLoad={({ source }) => setShape(source.width / source.height)}
      onError={() => setFailed(true)}
      style={[styles.picture, { width, height: width / 2 }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { backgroundColor: Colors.white } });
