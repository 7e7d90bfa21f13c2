import type { Film as FilmType } from './types';

export const Film: FilmType = ({ address, poster, label }) => (
  <video
    src={address}
    poster={poster}
    aria-label={label}
    autoPlay={!matchMedia('(prefers-reduced-motion: reduce)').matches}
    controls
    loop
    muted
    playsInline
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'contain' }}
  />
);
