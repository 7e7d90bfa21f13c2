import { fireEvent, render } from '@testing-library/react-native';
import { WebView as PlatformWebView } from 'react-native-webview';
import { WebView } from '.';

jest.mock('../openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('../openExternal/openApp', () => ({ openApp: jest.fn() }));
const { openExternal } = jest.requireMock('../openExternal');
const { openApp } = jest.requireMock('../openExternal/openApp');

const GATEWAY = 'https://pay.example.net/start';
const RETURN = 'https://own.example/done?vnp_TxnRef=7';

/** What an iPhone tells about a page that is to load, and what Android does. */
const phones = [
  ['iPhone', { isTopFrame: true }],
  ['Android', {}],
] as const;

function openGateway() {
  const onReturn = jest.fn();
  const { getByText } = render(
    <WebView
      address={GATEWAY}
      onFail={jest.fn()}
      returnOrigins={['https://own.example', 'https://pay.example.net:8443']}
      onReturn={onReturn}
    />,
  );
  const page = getByText(GATEWAY);
  const goTo = (url: string, frame: { isTopFrame?: boolean } = {}): unknown =>
    fireEvent(page, 'shouldStartLoadWithRequest', { url, ...frame });
  return { onReturn, goTo, arriveAt: (url: string) => fireEvent(page, 'navigationStateChange', { url }) };
}

test.each(phones)('%s: only the very same scheme, host and port is a return, and only the first counts', (_, frame) => {
  const { onReturn, goTo, arriveAt } = openGateway();
  for (const page of [
    GATEWAY,
    'https://own.example.other.example/done',
    'https://own.example@other.example/done',
    'http://own.example/done',
    'https://pay.example.net/next',
  ]) {
    expect([page, goTo(page, frame)]).toEqual([page, true]);
  }
  expect(onReturn).not.toHaveBeenCalled();

  expect(goTo(RETURN, frame)).toBe(false);
  arriveAt(RETURN);
  expect(onReturn.mock.calls).toEqual([[RETURN]]);
});

test('a return by a form, which Android does not announce, counts too', () => {
  const { onReturn, arriveAt } = openGateway();
  arriveAt(RETURN);
  expect(onReturn).toHaveBeenCalledWith(RETURN);
});

test.each(phones)('%s: what is no page of the web leaves by the one way out', (_, frame) => {
  const { goTo } = openGateway();
  openExternal.mockClear();
  expect(goTo('tel:19001234', frame)).toBe(false);
  expect(openExternal.mock.calls).toEqual([['tel:19001234']]);
  for (const within of ['about:srcdoc', 'data:text/html,x']) expect(goTo(within, frame)).toBe(true);
  expect(goTo('blob:7', { isTopFrame: false })).toBe(true);
});

test.each(phones)("%s: a payment's page may open a bank's app, other pages may not", (_, frame) => {
  openApp.mockClear();
  const bank = 'examplebank://pay?id=7';
  const follow = (opensApps: boolean) => {
    const { getByText, unmount } = render(<WebView address={GATEWAY} onFail={jest.fn()} opensApps={opensApps} />);
    fireEvent(getByText(GATEWAY), 'shouldStartLoadWithRequest', { url: bank, ...frame });
    unmount();
  };
  follow(false);
  expect(openApp).not.toHaveBeenCalled();
  follow(true);
  expect(openApp.mock.calls).toEqual([[bank]]);
});

test.each(phones)("%s: a film's links open outside, its player stays in the box", (_, frame) => {
  openExternal.mockClear();
  const { getByText } = render(<WebView address={GATEWAY} onFail={jest.fn()} isFilm />);
  const goTo = (url: string) => fireEvent(getByText(GATEWAY), 'shouldStartLoadWithRequest', { url, ...frame });
  expect(goTo(GATEWAY)).toBe(true);
  expect(goTo('https://films.example.net/watch')).toBe(false);
  expect(openExternal.mock.calls).toEqual([['https://films.example.net/watch']]);
});

test('a film is told where it is shown, or it would not play; other pages are not', () => {
  const sourceOf = (isFilm: boolean) => {
    const { UNSAFE_getByType, unmount } = render(<WebView address={GATEWAY} onFail={jest.fn()} isFilm={isFilm} />);
    const { source } = UNSAFE_getByType(PlatformWebView).props;
    unmount();
    return source;
  };
  expect(sourceOf(true)).toEqual({ uri: GATEWAY, headers: { Referer: expect.stringMatching(/^https:\/\/[\w.]+$/) } });
  expect(sourceOf(false)).toEqual({ uri: GATEWAY });
});
