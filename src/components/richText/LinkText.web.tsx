import type { MouseEvent } from 'react';
import { Text, type TextProps } from 'react-native';
import { openExternal } from '../../platform/openExternal';

interface Props extends TextProps {
  address: string;
}

/** A link of the page itself: the Tab key reaches it, and the browser shows where it leads. */
export default function LinkText({ address, ...others }: Props) {
  const link = {
    href: address,
    onClick: (event: MouseEvent) => {
      event.preventDefault();
      event.stopPropagation();
      openExternal(address);
    },
  };
  return <Text {...others} {...link} />;
}
