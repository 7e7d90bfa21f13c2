/*
 * Shows the back camera and passes what it reads through `useOneCode`. The permission decides the
 * rest: while it is undetermined the user is asked, once it is settled `onAccess` hears the
 * answer, and the camera is drawn only when it is granted.
 */
import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { AppState, StyleSheet } from 'react-native';
import type { CodeScanner as CodeScannerType } from './types';
import { useOneCode } from './useOneCode';

const barcodeTypes: BarcodeType[] = ['qr', 'datamatrix', 'ean13', 'code39', 'code93', 'code128'];

export const CodeScanner: CodeScannerType = (props) => {
  const [permission, ask, look] = useCameraPermissions();
  const onCode = useOneCode(props);
  const tell = useEffectEvent(props.onAccess);

  // Null, while the permission is still being looked up, counts as unanswered: otherwise
  // 'forbidden' would be told too early.
  const isAsked = Boolean(permission) && permission?.status !== 'undetermined';
  const isAllowed = Boolean(permission?.granted);
  useEffect(() => {
    if (isAsked) tell(isAllowed ? 'allowed' : 'forbidden');
  }, [isAsked, isAllowed]);

  const isUnasked = permission?.status === 'undetermined';
  useEffect(() => {
    if (isUnasked) ask();
  }, [isUnasked, ask]);

  // The user may come back from the phone's settings
  useEffect(() => {
    // This reads the permission again without asking; a changed answer is then told by the effect
    // above.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => subscription.remove();
  }, [look]);

  if (!isAllowed) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes }}
      // Always: taken away and given back it would darken the camera's picture for a moment
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={() => props.onAccess('missing')}
    />
  );
};
