/** Makes a drawn shape answer presses; spread the result into its properties. */
export const svgPress = (onPress?: () => void): { onPress?: () => void } => (onPress ? { onPress } : {});
