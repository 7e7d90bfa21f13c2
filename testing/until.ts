/** Waits for something that nobody calls back about. */
export async function until(isSo: () => boolean): Promise<void> {
  const start = Date.now();
  while (!isSo()) {
    if (Date.now() - start > 5000) throw new Error(`Never became so: ${isSo}`);
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
}
