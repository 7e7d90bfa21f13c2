import type { NavigationState, PartialState } from '@react-navigation/core';
import { navigationRef, openNamed } from './NavigationHelper';
import type { RouteName, RouteParams } from './routes';

/** What a page that gives an answer finds among its parameters. */
type Asked<Name extends RouteName> = Extract<RouteParams[Name], { answer: unknown }>;
type AskedRoute = { [Name in RouteName]: [Asked<Name>] extends [never] ? never : Name }[RouteName];
type AnswerOf<Name extends RouteName> = Asked<Name> extends { answer: (answer: infer Answer) => void } ? Answer : never;

type State = NavigationState | PartialState<NavigationState>;

const isOpen = (answer: unknown, state: State | undefined): boolean =>
  (state?.routes ?? []).some(
    ({ params, state: inner }) => (params && 'answer' in params && params.answer === answer) || isOpen(answer, inner),
  );

/** Opens a page and waits for its answer. Whatever closes the page without one: then nothing comes. */
export const openFor = <Name extends AskedRoute>(
  route: Name,
  params: Omit<Asked<Name>, 'answer'>,
): Promise<AnswerOf<Name> | undefined> =>
  new Promise((answer) => {
    openNamed(route, { ...params, answer });
    const stop = navigationRef.addListener('state', () => {
      if (isOpen(answer, navigationRef.getRootState())) return;
      stop();
      answer(undefined);
    });
  });
