/** Phones have all code with them. */
export const renewPage = async (): Promise<boolean> => false;
