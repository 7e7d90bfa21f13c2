/** The identifier by which tests find an element; spread into its properties. */
export const testSelector = (id: string) => ({ testID: id });
