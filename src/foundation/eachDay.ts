/** Calls whenever another day begins, until it is stopped. */
export function eachDay(begin: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const now = new Date();
    const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
    timer = setTimeout(() => {
      begin();
      wait();
    }, tomorrow.getTime() - now.getTime());
    // Only a test's process knows this, and needn't wait for the next day
    timer.unref?.();
  };
  wait();
  return () => clearTimeout(timer);
}
