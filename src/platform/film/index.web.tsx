/*
 * Plays the film in a plain video element inside a button; the element itself knows whether it is
 * paused, so React keeps no state.
 */
import { useRef } from 'react';
import type { Film as FilmType } from './types';

export const Film: FilmType = ({ address, poster, label }) => {
  const film = useRef<HTMLVideoElement>(null);
  const turn = () => {
    // Before the element exists this takes the first branch and does nothing. A refused play()
    // rejects, and the film simply stays paused.
    if (!film.current?.paused) film.current?.pause();
    else film.current.play().catch(() => undefined);
  };
  return (
    <button
      type="button"
      aria-label={label}
      onClick={turn}
      style={{ position: 'absolute', inset: 0, padding: 0, border: 0, background: 'none', cursor: 'pointer' }}
    >
      <video
        ref={film}
        src={address}
        poster={poster}
        autoPlay={!matchMedia('(prefers-reduced-motion: reduce)').matches}
        loop
        muted
        playsInline
        style={{ display: 'block', width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </button>
  );
};
