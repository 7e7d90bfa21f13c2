import { Image, type ImageProps } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';

type Source = ImageProps['source'] | ImageSourcePropType;

interface Props extends Omit<ImageProps, 'source' | 'placeholder' | 'alt' | 'accessibilityLabel' | 'accessible'> {
  /** An address, or one of `Images`. */
  source?: Source;
  /** Shown until the picture has come. */
  placeholder?: Source;
  /** What it tells, when no text beside it does. Screen readers pass over it otherwise. */
  alt?: string;
}

/** A picture of the service. */
export default function Picture({ source, placeholder, alt = '', ...others }: Props) {
  return (
    <Image
      source={source as ImageProps['source']}
      placeholder={placeholder as ImageProps['placeholder']}
      // In browsers the library's own `alt` is lost
      accessibilityLabel={alt}
      accessible={alt ? true : undefined}
      {...others}
    />
  );
}
