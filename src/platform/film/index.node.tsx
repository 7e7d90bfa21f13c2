import { View } from 'react-native';
import type { Film as FilmType } from './types';

/** Tests find a film by its name. */
export const Film: FilmType = ({ label }) => <View accessible accessibilityLabel={label} />;
