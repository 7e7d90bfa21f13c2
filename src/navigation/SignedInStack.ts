import { Fragment } from 'react';
import { lazyScreen } from './lazyScreen';

/** The sign-in page does without its code. A fault there concerns all screens, so it is the client's own boundary that answers. */
export const SignedInStack = lazyScreen(() => import('./MainStack'), Fragment);
