import type { ComponentProps } from 'react';
import { usePushMessages } from '../../core/push/usePushMessages';
import PlaceholderScreen from './PlaceholderScreen';

/** What the advocate's first tab does besides being drawn. */
export default function ShopAdvocatePlaceholder(props: ComponentProps<typeof PlaceholderScreen>) {
  usePushMessages();
  return <PlaceholderScreen {...props} />;
}
