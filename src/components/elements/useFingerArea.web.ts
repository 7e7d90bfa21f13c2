/** Phone browsers give a press that just misses a small button to that button by themselves. */
export const useFingerArea = () => undefined;
