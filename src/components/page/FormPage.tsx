import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Button, { type ButtonProps } from '../elements/Button';
import FormScroll from '../inputs/FormScroll';
import Page, { type PageProps } from './Page';

interface Props extends Omit<PageProps, 'footer' | 'hasList' | 'onRefresh' | 'refreshing'> {
  /** Sends the fields. */
  button: ButtonProps;
  /** Stands above the button: a price, for example. */
  aboveButton?: ReactNode;
}

/**
 * A page of fields. Its button stands in a bar at the foot, and at the end of the fields while somebody types. When
 * `submit` of `useForm` finds something wrong, the first field with a message comes into view.
 */
export default function FormPage({ button, aboveButton, toEdge, contentStyle, children, testID, ...page }: Props) {
  return (
    <Page {...page} hasList>
      <FormScroll
        style={styles.fields}
        contentContainerStyle={[!toEdge && styles.inset, styles.content, contentStyle]}
        footer={
          <>
            {aboveButton}
            <Button {...button} />
          </>
        }
        testID={testID}
      >
        {children}
      </FormScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  fields: { flex: 1 },
  inset: { paddingHorizontal: percentOfWidth(5) },
  content: { paddingBottom: scale(28) },
});
