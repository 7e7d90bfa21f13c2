import { type ComponentProps, type ReactNode, useId } from 'react';
import { Animated } from 'react-native';
import { TitleId } from './LayerTitle';

interface Props extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  role?: 'dialog' | 'alertdialog';
  children: ReactNode;
}

/**
 * What screen readers take for the dialog, and where the focus goes when it opens. The `LayerTitle` inside names it,
 * where `aria-label` doesn't. All under it is covered by the layers, so it needs no `aria-modal`, which would hide its
 * backdrop.
 */
export default function DialogBox({ role = 'dialog', children, ...others }: Props) {
  const titleId = useId();
  return (
    <Animated.View role={role} aria-labelledby={others['aria-label'] ? undefined : titleId} {...others}>
      <TitleId value={titleId}>{children}</TitleId>
    </Animated.View>
  );
}
