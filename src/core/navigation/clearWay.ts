import { closeOpenQuestion } from '../../foundation/popup';
import { pressBackOnAllFloating } from '../../platform/back/listeners';

/**
 * Before a message or a link opens something: questions and sheets are about the page in front, and must not lie over
 * the next one, where their "Yes" would do what nobody means.
 */
export function clearWay(): void {
  closeOpenQuestion();
  pressBackOnAllFloating();
}
