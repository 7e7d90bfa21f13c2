import { useState } from 'react';

/** Which pictures of a row of slides cannot be loaded. With new data of the service they get another chance. */
export function useFailedPictures<Source>(data: unknown) {
  const [held, setHeld] = useState<{ data: unknown; failed: Source[] }>({ data, failed: [] });
  const failedOf = (state: typeof held) => (state.data === data ? state.failed : []);
  return {
    isLoadable: (picture: Source) => Boolean(picture) && !failedOf(held).includes(picture),
    onFailed: (picture: Source) => setHeld((state) => ({ data, failed: [...failedOf(state), picture] })),
  };
}
