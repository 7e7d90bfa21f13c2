import type { TextInputProps } from 'react-native';

type ChangeEvent = Parameters<NonNullable<TextInputProps['onChange']>>[0];

/** Phones keep the cursor by themselves when a form changes what was typed. */
export const keepCursor = (_event: ChangeEvent): void => undefined;
