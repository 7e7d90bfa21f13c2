/*
 * Runs the code scanner with its mask on top and lists what it has read. The scanner reports the
 * camera's access and the codes through callbacks, and the page answers with `isReading`: it goes
 * off with a code and comes back on with a press on "Read on".
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CodeScanner } from '../../src/platform/codeScanner';
import type { CameraAccess } from '../../src/platform/codeScanner/types';
import BarcodeMask from '../../src/profiles/newKit/BarcodeMask';
import { State, States } from '../States';

export default function CodeScannerPage() {
  // Undefined until the scanner reports. Meanwhile the title says 'asked' and the mask is told it
  // has permission, since only 'forbidden' counts as a refusal.
  const [access, setAccess] = useState<CameraAccess>();
  const [codes, setCodes] = useState<string[]>([]);
  const [isReading, setReading] = useState(true);

  return (
    <States>
      <State isWide name={`The camera: ${access ?? 'asked'}`}>
        <View style={styles.camera}>
          <CodeScanner
            isReading={isReading}
            onAccess={setAccess}
            onCode={(code) => {
              // Pauses the scanner, so that one code is taken for each press on "Read on".
              setReading(false);
              // Appends to the latest list and not to the one of this render. A code read twice is
              // listed twice.
              setCodes((former) => [...former, code]);
            }}
          />
          <BarcodeMask hasPermission={access !== 'forbidden'} />
        </View>
      </State>
      <State name="What it has read">
        <Text testID="codes">{codes.join(', ') || 'nothing yet'}</Text>
        <Text testID="read-on" style={styles.link} onPress={() => setReading(true)}>
          Read on
        </Text>
      </State>
    </States>
  );
}

const styles = StyleSheet.create({
  camera: { height: 420, backgroundColor: '#333' },
  link: { marginTop: 12, color: '#1155d0' },
});
