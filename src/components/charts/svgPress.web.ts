/**
 * Makes a drawn shape answer presses; spread the result into its properties. The drawing library would hand the
 * browser events that it doesn't know, and complains about them, unless `onPress` is null.
 */
export const svgPress = (onPress?: () => void): object => ({ onPress: null, onClick: onPress });
