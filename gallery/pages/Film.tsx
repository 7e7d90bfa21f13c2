/*
 * Draws a short film on a canvas, records it in the browser and plays the result. The recording
 * starts once the page is mounted and takes about two seconds; then the address of the finished
 * film goes into the state, and the player appears.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Film } from '../../src/platform/film';
import { State, States } from '../States';

/** Two seconds of a turning hand, drawn here: a film's file would be the heaviest thing in the gallery. */
async function drawFilm(): Promise<string> {
  // The canvas is never put into the document; its stream is all that is needed.
  const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 180 });
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream(25));
  const parts: Blob[] = [];
  // Set before the start, so that no part of the recording is missed.
  recorder.ondataavailable = ({ data }) => parts.push(data);
  recorder.start();
  // Without a drawing context the loop is skipped and the recorder is stopped straight away.
  for (let step = 0; pen && step < 50; step += 1) {
    pen.fillStyle = '#5086f2';
    // Paints over the former hand, which would otherwise stay and fill the circle.
    pen.fillRect(0, 0, 320, 180);
    pen.strokeStyle = '#fff';
    pen.lineWidth = 6;
    pen.beginPath();
    pen.moveTo(160, 90);
    // Step 0 ends at (160, 20), straight up. Step 49 is at 49 / 8 ≈ 6.1 radians, just short of a
    // full turn of 6.28, so the loop closes almost without a jump.
    pen.lineTo(160 + 70 * Math.sin(step / 8), 90 - 70 * Math.cos(step / 8));
    pen.stroke();
    // The recorder works in real time, so the drawing has to wait: 50 steps of 40 ms make two
    // seconds, at the 25 frames a second asked of the stream.
    await new Promise((resolve) => setTimeout(resolve, 40));
  }
  // The last data arrives before the stop event, so `parts` is complete after this. The handler is
  // set before `stop` is called.
  await new Promise((resolve) => {
    recorder.onstop = resolve;
    recorder.stop();
  });
  return URL.createObjectURL(new Blob(parts, { type: recorder.mimeType }));
}

export default function FilmPage() {
  const [address, setAddress] = useState('');
  // With no dependencies the film is drawn on mounting and not after later renders.
  useEffect(() => {
    drawFilm().then(setAddress);
  }, []);

  // The player is left out while the address is empty, so it never gets an address without a film.
  return (
    <States>
      <State name="Plays without end">
        <View style={styles.film}>{Boolean(address) && <Film address={address} label="A turning hand" />}</View>
      </State>
    </States>
  );
}

const styles = StyleSheet.create({ film: { height: 200, backgroundColor: '#eee' } });
