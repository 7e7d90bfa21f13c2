import { NavigationHelper } from '../src/core/navigation/NavigationHelper';
import { registerPopupHost } from '../src/foundation/popup';
import { startClient } from './startClient';

/** A client whose screens don't exist: notes what would open and what is told to the user. */
export async function watchClient() {
  const client = await startClient();
  const opened: unknown[][] = [];
  const told: string[] = [];
  jest.spyOn(NavigationHelper, 'navigate').mockImplementation((...call) => {
    opened.push(call);
  });
  jest.spyOn(NavigationHelper, 'pop').mockImplementation(() => {
    opened.push(['pop']);
  });
  registerPopupHost({
    show: (content) => {
      if (content.kind === 'alert') told.push(String(content.message));
    },
    dismiss: () => undefined,
  });
  return { ...client, opened, told };
}

/** Lets what is under way come to an end. */
export const settle = (milliseconds = 20): Promise<void> =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });
