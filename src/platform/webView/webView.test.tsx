import { fireEvent, render } from '@testing-library/react-native';
import { WebView as PlatformWebView } from 'react-native-webview';
import { WebView } from '.';

jest.mock('../openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('../openExternal/openApp', () => ({ openApp: jest.fn() }));
const { openExternal } = jest.requireMock('../openExternal');
const { openApp } = jest.requireMock('../openExternal/openApp');

const GATEWAY = 'https://pay.example.net/start';
const RETURN = 'https://own.example/done?vnp_TxnRef=7';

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
  const goTo = (url: string, isTopFrame = true): unknown =>
    fireEvent(page, 'shouldStartLoadWithRequest', { url, isTopFrame });
  return { onReturn, goTo, arriveAt: (url: string) => fireEvent(page, 'navigationStateChange', { url }) };
}

test('only an address of the very same scheme, host and port is a return, and only the first one counts', () => {
  const { onReturn, goTo, arriveAt } = openGateway();
  for (const page of [
    GATEWAY,
    'https://own.example.other.example/done',
    'https://own.example@other.example/done',
    'http://own.example/done',
    'https://pay.example.net/next',
  ]) {
    expect([page, goTo(page)]).toEqual([page, true]);
  }
  expect(onReturn).not.toHaveBeenCalled();

  expect(goTo(RETURN)).toBe(false);
  arriveAt(RETURN);
  expect(onReturn.mock.calls).toEqual([[RETURN]]);
});

test('a return by a form, which Android does not announce, counts too', () => {
  const { onReturn, arriveAt } = openGateway();
  arriveAt(RETURN);
  expect(onReturn).toHaveBeenCalledWith(RETURN);
});

test('what is no page of the web leaves by the one way out', () => {
  const { goTo } = openGateway();
  expect(goTo('tessaron://gift?code=1')).toBe(false);
  expect(openExternal).toHaveBeenCalledWith('tessaron://gift?code=1');
  expect(goTo('about:srcdoc', false)).toBe(true);
});

test("a payment's page may open a bank's app, other pages may not", () => {
  const bank = 'examplebank://pay?id=7';
  const follow = (opensApps: boolean) => {
    const { getByText, unmount } = render(<WebView address={GATEWAY} onFail={jest.fn()} opensApps={opensApps} />);
    fireEvent(getByText(GATEWAY), 'shouldStartLoadWithRequest', { url: bank, isTopFrame: true });
    unmount();
  };
  follow(false);
  expect(openApp).not.toHaveBeenCalled();
  follow(true);
  expect(openApp.mock.calls).toEqual([[bank]]);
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
