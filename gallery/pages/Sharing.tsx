/*
 * Runs the platform's sharing functions by hand and shows what each one returns. Every action sits
 * under its name, and the same name is the key for its result, so pressing one replaces just its
 * own label.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { openMailInbox } from '../../src/platform/mailInbox';
import { sharing } from '../../src/platform/sharing';
import type { MediaFile } from '../../src/platform/sharing/types';
import { State, States } from '../States';

const picture: MediaFile = { kind: 'picture', address: '/favicon.ico', name: 'tessaron' };

const actions: Record<string, () => Promise<unknown>> = {
  'Share a text': () => sharing.shareText('Tessaron: your genes, explained'),
  'Share a picture': () => sharing.shareFile(picture),
  'Save a picture': () => sharing.saveFile(picture),
  'Save what is not there': () => sharing.saveFile({ ...picture, address: 'http://localhost:1/none' }),
  'Open the mails': openMailInbox,
};

export default function SharingPage() {
  const [results, setResults] = useState<Record<string, string>>({});
  return (
    <States>
      {Object.entries(actions).map(([name, act]) => (
        <State key={name} name={results[name] ?? 'press it'}>
          <Text
            style={{ color: '#1155d0' }}
            onPress={async () => {
              // Turns whatever comes back into text, undefined included. If the action rejects,
              // the label stays as it was.
              const result = String(await act());
              // Builds on the latest results, since another action may have finished during the
              // wait.
              setResults((former) => ({ ...former, [name]: result }));
            }}
          >
            {name}
          </Text>
        </State>
      ))}
    </States>
  );
}
