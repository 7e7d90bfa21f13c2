import { createRef } from 'react';
import type { View } from 'react-native';

/** The card of the home page where free sessions are booked: the announcement of new ones points there. */
export const bookingCard = createRef<View>();
