/*
 * Runs the phone's scanner against a mocked `expo-camera`. The tests set the permission that its
 * hook returns and draw again, or call the barcode handler that the latest drawing gave to
 * `CameraView`.
 */
import { act, render } from '@testing-library/react-native';
import { Vibration } from 'react-native';
import type { CodeScanner as CodeScannerType } from './types';

type Permission = { status: string; granted: boolean } | null;
let mockPermission: Permission;
const mockAsk = jest.fn();
const mockCamera = jest.fn((_props: { onBarcodeScanned?: (result: { data: string }) => void }) => null);

jest.mock('expo-camera', () => ({
  CameraView: mockCamera,
  useCameraPermissions: () => [mockPermission, mockAsk, jest.fn()],
}));

/**
 * Loaded here and not by an import at the top: the mock's factory reads `mockCamera` as soon as it
 * runs, so that must have its value by then.
 */
const { CodeScanner } = jest.requireActual<{ CodeScanner: CodeScannerType }>('./index');

test('asks for the camera once and tells the answer', () => {
  mockPermission = null;
  const onAccess = jest.fn();
  const scanner = () => <CodeScanner isReading onCode={jest.fn()} onAccess={onAccess} />;
  const { rerender } = render(scanner());
  mockPermission = { status: 'undetermined', granted: false };
  rerender(scanner());
  // Drawn again with the same status, the effect that asks must not run a second time.
  rerender(scanner());
  expect(mockAsk).toHaveBeenCalledTimes(1);
  expect(onAccess).not.toHaveBeenCalled();
  mockPermission = { status: 'denied', granted: false };
  rerender(scanner());
  mockPermission = { status: 'granted', granted: true };
  rerender(scanner());
  expect(onAccess.mock.calls).toEqual([['forbidden'], ['allowed']]);
});

test('hands on one code each time that it reads, though the camera reports many', () => {
  mockPermission = { status: 'granted', granted: true };
  const vibrate = jest.spyOn(Vibration, 'vibrate').mockImplementation(() => undefined);
  const onCode = jest.fn();
  const scanner = (isReading: boolean) => <CodeScanner isReading={isReading} onCode={onCode} onAccess={jest.fn()} />;
  const { rerender } = render(scanner(true));
  const see = (data: string) => act(() => mockCamera.mock.lastCall?.[0].onBarcodeScanned?.({ data }));
  // The blank text is passed over without using up the turn, 'TS1 ' is trimmed and handed on, and
  // the last two come too late.
  for (const code of [' ', 'TS1 ', 'TS1', 'TS2']) see(code);
  expect(onCode.mock.calls).toEqual([['TS1']]);
  rerender(scanner(false));
  see('TS3');
  rerender(scanner(true));
  see('TS4');
  expect(onCode.mock.calls).toEqual([['TS1'], ['TS4']]);
  expect(vibrate).toHaveBeenCalledTimes(2);
});
