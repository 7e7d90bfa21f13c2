/**
 * The components that screens share. Only screens import them from here; components import each other's own
 * modules. One line each, in alphabetical order.
 */
export { default as Text } from './elements/Text';
export { default as Touchable } from './elements/Touchable';
