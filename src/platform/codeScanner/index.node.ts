import { useEffect } from 'react';
import type { CameraAccess, CodeScanner as CodeScannerType } from './types';

/** What a test holds before the camera: `camera.show('TS0001')`. */
export const camera = { access: 'allowed' as CameraAccess, show: (_code: string): void => undefined };

export const CodeScanner: CodeScannerType = ({ isReading, onCode, onAccess }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, as on a phone
  useEffect(() => onAccess(camera.access), []);
  useEffect(() => {
    camera.show = (code) => {
      if (isReading && camera.access === 'allowed') onCode(code);
    };
  });
  return null;
};
