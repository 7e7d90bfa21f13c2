// biome-ignore-all assist/source/organizeImports: in the order of their names
/**
 * The components that screens share. Only screens import them from here; components import each other's own
 * modules. One line each, in alphabetical order.
 */
export { default as AuthInput } from './inputs/AuthInput';
export { default as HighlightText } from './inputs/HighlightText';
export { default as HtmlParagraph } from './richText/HtmlParagraph';
export { default as InputText } from './inputs/InputText';
export { default as LoadingComponent } from './loading/LoadingComponent';
export { default as LoadingModal } from './loading/LoadingModal';
export { default as NavBar } from './navBar/NavBar';
export { default as Text } from './elements/Text';
export { default as Touchable } from './elements/Touchable';
export { default as VersionApp } from './elements/VersionApp';
export { default as Wrapper } from './loading/Wrapper';
