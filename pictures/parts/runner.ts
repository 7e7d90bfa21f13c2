import { figure } from './figure';
import { people } from './people';

/** A woman who runs to the right, 250 high; the ground lies at 0. */
export function runner(): string {
  return figure(people.friend, {
    leans: 12,
    faces: 0.8,
    hips: [0, -122],
    leftFoot: [30, -60],
    rightFoot: [-50, -16],
    kneesRight: true,
    leftHand: [-30, -150],
    rightHand: [48, -180],
    elbows: ['out', 'out'],
    hands: ['holding', 'holding'],
  });
}
