import { loadAsync } from 'expo-font';
import type { Face } from './types';

/** Registers every face under its name, before the first text is drawn. Without them texts show the system's face. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'TessaronSans-Bold': require('../../assets/fonts/TessaronSans-Bold.ttf'),
    'TessaronSans-Light': require('../../assets/fonts/TessaronSans-Light.ttf'),
    'TessaronSans-LightItalic': require('../../assets/fonts/TessaronSans-LightItalic.ttf'),
    TessaronSans: require('../../assets/fonts/TessaronSans.ttf'),
    'TessaronSans-Thin': require('../../assets/fonts/TessaronSans-Thin.ttf'),
    'TessaronSans-Medium': require('../../assets/fonts/TessaronSans-Medium.ttf'),
    'TessaronSans-Italic': require('../../assets/fonts/TessaronSans-Italic.ttf'),
    'TessaronSans-MediumItalic': require('../../assets/fonts/TessaronSans-MediumItalic.ttf'),
  } satisfies Record<Face, number>).catch(() => undefined);
