// biome-ignore-all assist/source/organizeImports: in the order of their names
/**
 * The components that screens share. Only screens import them from here; components import each other's own
 * modules. One line each, in alphabetical order.
 */
export { default as ArticleItem } from './rows/ArticleItem';
export { default as AuthInput } from './inputs/AuthInput';
export { default as DropDown } from './choices/DropDown';
export { default as HighlightText } from './inputs/HighlightText';
export { default as HtmlParagraph } from './richText/HtmlParagraph';
export { default as ImageView } from './pictures/ImageView';
export { default as InputText } from './inputs/InputText';
export { default as LoadingComponent } from './loading/LoadingComponent';
export { default as LoadingModal } from './loading/LoadingModal';
export { default as ModalChosseProfileWallet } from './wallet/ModalChosseProfileWallet';
export { default as NavBar } from './navBar/NavBar';
export { default as OptionModal } from './choices/OptionModal';
export { default as PopoverTooltip } from './popover/PopoverTooltip';
export { default as QUVOComponent } from './wallet/QUVOComponent';
export { default as RadioButton } from './choices/RadioButton';
export { default as Sheet } from './sheet/Sheet';
export { default as Text } from './elements/Text';
export { default as Touchable } from './elements/Touchable';
export { default as VersionApp } from './elements/VersionApp';
export { default as ViewCollapse } from './choices/ViewCollapse';
export { default as Wrapper } from './loading/Wrapper';
