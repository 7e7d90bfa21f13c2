import { Image, type ImageErrorEventData, type ImageProps } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { network } from '../../platform/network';

type Source = ImageProps['source'] | ImageSourcePropType;

interface Props extends Omit<ImageProps, 'source' | 'placeholder' | 'alt' | 'accessibilityLabel' | 'accessible'> {
  /** An address, or one of `Images`. */
  source?: Source;
  /** Shown until the picture has come. */
  placeholder?: Source;
  /** What it tells, when no text beside it does. Screen readers pass over it otherwise. */
  alt?: string;
}

/** Without the query, in which an address may be signed anew each time. */
const nameOf = (source: Source | undefined) => (typeof source === 'string' ? source.split('?')[0] : undefined);

/** A picture of the service. One that didn't come for want of a connection is asked for again when there is one. */
export default function Picture({ source, placeholder, alt = '', onError, ...others }: Props) {
  const [attempt, setAttempt] = useState(0);
  const [failure, setFailure] = useState<ImageErrorEventData>();
  const tell = useEffectEvent((error: ImageErrorEventData) => onError?.(error));
  useEffect(() => {
    if (!failure) return undefined;
    let wasAway = false;
    return network.subscribe((isConnected) => {
      if (!isConnected) wasAway = true;
      else if (wasAway) {
        setFailure(undefined);
        setAttempt((last) => last + 1);
      } else tell(failure);
    });
  }, [failure]);

  return (
    <Image
      key={attempt}
      onError={setFailure}
      source={source as ImageProps['source']}
      placeholder={placeholder as ImageProps['placeholder']}
      // Rows of a long list use each other's views: a former row's picture must not stay until the next one has come
      recyclingKey={nameOf(source)}
      // In browsers the library's own `alt` is lost
      accessibilityLabel={alt}
      accessible={alt ? true : undefined}
      {...others}
    />
  );
}
