/*
 * Cuts a string at the web addresses found in it and renders the pieces in one text, so that the
 * addresses can be pressed and the rest stays plain.
 */
import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import Text, { type TextProps } from '../elements/Text';
import LinkText from '../richText/LinkText';
import { findLinks } from './findLinks';

interface Props extends Omit<TextProps, 'children'> {
  children: string;
  linkStyle?: StyleProp<TextStyle>;
  /** Takes the place of opening the address. */
  onPressLink?: (address: string) => void;
}

/** A text in which web addresses can be pressed. */
export default function LinkedText({ children, linkStyle, onPressLink, ...others }: Props) {
  const links = findLinks(children);
  // Each link adds the plain text since the link before it, then itself; the last one also adds
  // the tail. "See example.com now" has a link from 4 to 15, which gives "See ", the link and "
  // now".
  const pieces = links.flatMap(({ index, lastIndex, text, url }, position) => [
    children.slice(links[position - 1]?.lastIndex ?? 0, index),
    onPressLink ? (
      <PlatformText key={index} style={linkStyle} role="link" onPress={() => onPressLink(url)} allowFontScaling={false}>
        {text}
      </PlatformText>
    ) : (
      <LinkText key={index} style={linkStyle} address={url}>
        {text}
      </LinkText>
    ),
    position === links.length - 1 ? children.slice(lastIndex) : '',
  ]);

  return <Text {...others}>{links.length > 0 ? pieces : children}</Text>;
}
