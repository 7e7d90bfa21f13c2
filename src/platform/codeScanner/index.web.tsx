import type { BarcodeDetector } from 'barcode-detector/ponyfill';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { whenSeen } from '../foreground/whenSeen';
import { loadDecoder } from './decoder';
import type { CodeScannerProps, CodeScanner as CodeScannerType } from './types';
import { useOneCode } from './useOneCode';

/** Milliseconds between two looks at the picture: each takes a slow phone some 50. */
const PAUSE = 120;

const end = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

const isForbidden = (error: unknown) => error instanceof DOMException && error.name === 'NotAllowedError';

interface Opened {
  stream: MediaStream;
  decoder: BarcodeDetector;
}

async function open(): Promise<Opened> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
  });
  try {
    return { stream, decoder: await loadDecoder() };
  } catch (error) {
    end(stream);
    throw error;
  }
}

/** The user may take the camera back, and the system may need it elsewhere. */
function onceEnded({ stream }: Opened, go: () => void): void {
  for (const track of stream.getTracks()) track.addEventListener('ended', go, { once: true });
}

/** Somebody has been elsewhere: to allow the camera in the settings, or to close what else had it. */
const onceBack = (go: () => void) => document.addEventListener('visibilitychange', () => whenSeen(go), { once: true });

/** The browser's own menu can allow the camera later. */
async function onceAllowed(go: () => void): Promise<void> {
  const permission = await navigator.permissions.query({ name: 'camera' as PermissionName });
  permission.onchange = () => permission.state === 'granted' && go();
}

function useCamera({ onAccess }: CodeScannerProps): Opened | undefined {
  const [camera, setCamera] = useState<Opened>();
  const tell = useEffectEvent(onAccess);

  useEffect(() => {
    let isOver = false;
    let opened: Opened | undefined;
    let isOpening = false;
    const start = async () => {
      if (isOver || opened || isOpening) return;
      isOpening = true;
      try {
        opened = await open();
        if (isOver) return end(opened.stream);
        setCamera(opened);
        tell('allowed');
        onceEnded(opened, startAgain);
      } catch (error) {
        if (isOver) return;
        tell(isForbidden(error) ? 'forbidden' : 'missing');
        onceBack(start);
        if (isForbidden(error)) onceAllowed(start).catch(() => undefined);
      }
      isOpening = false;
    };
    const startAgain = () => {
      opened = undefined;
      setCamera(undefined);
      // A page that nobody looks at gets none
      whenSeen(start);
    };
    start();
    return () => {
      isOver = true;
      if (opened) end(opened.stream);
    };
  }, []);

  return camera;
}

export const CodeScanner: CodeScannerType = (props) => {
  const camera = useCamera(props);
  const video = useRef<HTMLVideoElement>(null);
  const onCode = useEffectEvent(useOneCode(props));

  useEffect(() => {
    if (video.current && camera) video.current.srcObject = camera.stream;
  }, [camera]);

  useEffect(() => {
    if (!camera || !props.isReading) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const look = async () => {
      // Before its first picture there is nothing to read in a film
      const codes = video.current ? await camera.decoder.detect(video.current).catch(() => []) : [];
      if (isOver) return;
      for (const { rawValue } of codes) onCode(rawValue);
      timer = setTimeout(look, PAUSE);
    };
    look();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [camera, props.isReading]);

  if (!camera) return null;
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      aria-hidden
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
};
