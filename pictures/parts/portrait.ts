import { circle, circlePath, clipped, type Drawing, ellipse } from './svg';

/** A stand-in for a missing photo: head and shoulders on a disc that fills the frame. */
export function portrait(ground: string, person: string): Drawing {
  return ({ width }) => {
    const radius = width / 2;
    return (
      circle(radius, radius, radius, ground) +
      clipped(
        circlePath(radius, radius, radius),
        ellipse(radius, width * 0.98, width * 0.33, width * 0.36, person) +
          circle(radius, width * 0.4, width * 0.18, person),
      )
    );
  };
}
