/*
 * Drives `ImageView` by calling the handlers of the rendered `expo-image` elements, as no picture
 * is really loaded. What is on screen is read as the list of their sources, in the order of
 * rendering, so that one comparison shows both which pictures are there and which are not. The
 * connection is switched with `setConnected`, which is what `Picture` hears of through `network`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Images } from '../../foundation/theme/Images';
import { setConnected } from '../../platform/network/index.node';
import ImageView from './ImageView';

const shown = () => screen.UNSAFE_getAllByType(Image).map((image) => image.props.source);
const remote = (address: string) => screen.UNSAFE_getAllByType(Image).find((image) => image.props.source === address);

test('a picture that fails gives way to the next one', () => {
  const onLoadDone = jest.fn();
  const view = (uri?: string) => <ImageView source={{ uri }} width={300} onLoadDone={onLoadDone} />;
  const { rerender } = render(view('https://a.vn/1.png'));
  expect(shown()).toEqual([Images.BG_IMG_LOADING, 'https://a.vn/1.png']);

  // The error passes through `Picture`, which hands it on once the network reports a connection.
  act(() => remote('https://a.vn/1.png')?.props.onError({ error: 'Not found' }));
  expect(shown()).toEqual([Images.BG_IMG_NO]);
  expect(onLoadDone).toHaveBeenCalledTimes(1);

  rerender(view('https://a.vn/2.png'));
  expect(shown()).toEqual([Images.BG_IMG_LOADING, 'https://a.vn/2.png']);
  // 600 by 200 is a ratio of 3, so a width of 300 gives a height of 100.
  act(() => remote('https://a.vn/2.png')?.props.onLoad({ source: { width: 600, height: 200 } }));
  expect(shown()).toEqual(['https://a.vn/2.png']);
  expect(remote('https://a.vn/2.png')?.props.style).toContainEqual({ width: 300, height: 100 });
});

test('one that fails without a connection comes as soon as there is one', () => {
  const address = 'https://a.vn/1.png';
  render(<ImageView source={{ uri: address }} width={300} />);
  // Has to come before the error: `Picture` asks again only if it has heard of a missing
  // connection after the failure and then of a new one.
  setConnected(false);
  act(() => remote(address)?.props.onError({ error: 'No connection' }));
  expect(shown()).toEqual([Images.BG_IMG_LOADING, address]);
  const former = remote(address)?.instance;
  act(() => setConnected(true));
  // A new attempt changes the `key` of the image, so a different instance proves that it was
  // mounted anew.
  expect(remote(address)?.instance).not.toBe(former);
  act(() => remote(address)?.props.onError({ error: 'Not found' }));
  expect(shown()).toEqual([Images.BG_IMG_NO]);
});

test.each([undefined, 5])('without an address (%p) neither of the other pictures shows', (uri) => {
  render(<ImageView source={{ uri: uri as never }} width={300} />);
  expect(shown()).toEqual([undefined]);
});
