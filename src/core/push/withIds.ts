import { alertText } from '../navigation/openers';

/** A page without the id of what it shows would load for ever: nothing opens then, and the user is told. */
export const withIds =
  <Data extends object, Result>(ids: readonly (keyof Data)[], open: (data: Data) => Result) =>
  (data: Data): Result | undefined => {
    if (ids.every((name) => data[name])) return open(data);
    alertText('have_error');
    return undefined;
  };
