import { DefaultTheme } from '@react-navigation/native';
import { themeColors } from './Colors';
import { Common } from './commonStyles';
import { Fonts } from './fontStyles';
import { Gutters } from './gutters';
import { Layout } from './layout';
import { MetricsSizes } from './metrics';

const NavigationColors = { primary: undefined };

const theme = {
  Fonts,
  Gutters,
  Layout,
  Common,
  Colors: themeColors,
  MetricsSizes,
  NavigationColors,
  darkMode: false,
  NavigationTheme: { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...NavigationColors } },
} as const;

/** The named styles of which screens compose their looks: always the same record. */
export const useTheme = () => theme;
