import { loadAsync } from 'expo-font';
import { Fonts } from '../../foundation/theme/Fonts';

/** Registers every face under its name, before the first text is drawn. Without them texts show the system's face. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    [Fonts.BOLD_FONT]: require('../../assets/fonts/TessaronSans-Bold.ttf'),
    [Fonts.LIGHT_FONT]: require('../../assets/fonts/TessaronSans-Light.ttf'),
    [Fonts.LIGHT_ITALIC_FONT]: require('../../assets/fonts/TessaronSans-LightItalic.ttf'),
    [Fonts.REGULAR_FONT]: require('../../assets/fonts/TessaronSans.ttf'),
    [Fonts.THIN_FONT]: require('../../assets/fonts/TessaronSans-Thin.ttf'),
    [Fonts.SEMI_BOLD_FONT]: require('../../assets/fonts/TessaronSans-Medium.ttf'),
    [Fonts.ITALIC_FONT]: require('../../assets/fonts/TessaronSans-Italic.ttf'),
    [Fonts.SEMI_BOLD_FONT_ITALIC]: require('../../assets/fonts/TessaronSans-MediumItalic.ttf'),
  }).catch(() => undefined);
