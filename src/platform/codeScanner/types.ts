import type { ComponentType } from 'react';

/** Whether codes can be scanned: the user forbids it, or there is no camera that could. */
export type CameraAccess = 'allowed' | 'forbidden' | 'missing';

export interface CodeScannerProps {
  /** Off: the camera's picture stays, and codes are passed over. */
  isReading: boolean;
  /** Gets one code, and the phone vibrates. The next one follows after `isReading` has been off and on again. */
  onCode: (code: string) => void;
  /** Tells what became of the question for the camera, and each change after it. */
  onAccess: (access: CameraAccess) => void;
}

/**
 * The back camera, as large as its parent, which reads QR, Data Matrix, EAN-13, Code 39, 93 and 128. It asks for the
 * camera when it first shows, draws nothing without it, and the camera runs until it is taken away.
 */
export type CodeScanner = ComponentType<CodeScannerProps>;
