import { colour } from './colours';
import { figure, type Person } from './figure';
import { at, circle, circlePath, clipped } from './svg';

/** A round picture on a white rim, its middle on 0, 0. */
export function medallion(radius: number, ground: string, inside: string): string {
  return (
    circle(0, 0, radius * 1.1, colour.white) + circle(0, 0, radius, ground) + clipped(circlePath(0, 0, radius), inside)
  );
}

/** A person's face in a medallion, as large for a child as for a grown person. */
export function face(person: Person, radius: number, ground: string): string {
  const size = person.build?.size ?? 1;
  const scale = (radius / 42) * (person.head.child ? 1 / (size * 1.2) : 1 / size);
  return medallion(radius, ground, at(0, 222 * size * scale + radius * 0.11, figure(person), { scale }));
}
