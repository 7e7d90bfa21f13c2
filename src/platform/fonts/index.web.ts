import { Asset } from 'expo-asset';
import type { Face } from './types';

/** A third of the size of the files that phones take. */
const files: Record<Face, number> = {
  'TessaronSans-Bold': require('../../assets/fonts/TessaronSans-Bold.woff2'),
  'TessaronSans-Light': require('../../assets/fonts/TessaronSans-Light.woff2'),
  'TessaronSans-LightItalic': require('../../assets/fonts/TessaronSans-LightItalic.woff2'),
  TessaronSans: require('../../assets/fonts/TessaronSans.woff2'),
  'TessaronSans-Thin': require('../../assets/fonts/TessaronSans-Thin.woff2'),
  'TessaronSans-Medium': require('../../assets/fonts/TessaronSans-Medium.woff2'),
  'TessaronSans-Italic': require('../../assets/fonts/TessaronSans-Italic.woff2'),
  'TessaronSans-MediumItalic': require('../../assets/fonts/TessaronSans-MediumItalic.woff2'),
};

/** The client's family has no Chinese letters, and browsers replace them by thin ones, in headings too. */
const HEAVY_CHINESE = ['Microsoft YaHei Bold', 'Noto Sans CJK SC Bold', 'Noto Sans SC Bold'];
const chinese: { [face in Face]?: readonly string[] } = {
  'TessaronSans-Bold': ['PingFangSC-Semibold', ...HEAVY_CHINESE],
  'TessaronSans-Medium': ['PingFangSC-Medium', 'Noto Sans CJK SC Medium', ...HEAVY_CHINESE],
};

/** What the first screens are written in. */
const FIRST: Face[] = ['TessaronSans', 'TessaronSans-Medium', 'TessaronSans-Bold'];

const ruleOf = ([name, file]: [string, number]) =>
  `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}") format("woff2");font-display:swap}`;

const chineseRuleOf = ([name, faces]: [string, readonly string[]]) =>
  `@font-face{font-family:"${name}";src:${faces.map((face) => `local("${face}")`)};unicode-range:U+2E80-9FFF,U+FF00-FFEF}`;

/** Names every face. The browser fetches one when a text needs it, and those of the first screens at once. */
export async function loadFonts(): Promise<void> {
  const sheet = document.createElement('style');
  const rules = [...Object.entries(files).map(ruleOf), ...Object.entries(chinese).map(chineseRuleOf)];
  sheet.textContent = rules.join('');
  document.head.append(sheet);
  for (const name of FIRST) document.fonts.load(`16px "${name}"`).catch(() => undefined);
}
