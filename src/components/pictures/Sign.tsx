import { Image, type ImageProps } from 'react-native';

interface Props extends ImageProps {
  /** What it tells and no text beside it does. */
  alt: string;
}

/** One of the client's own signs that says something. In browsers the library's own `alt` is lost. */
const Sign = ({ alt, ...others }: Props) => (
  <Image {...others} alt={alt} {...(alt && { role: 'img', 'aria-label': alt })} />
);

export default Sign;
