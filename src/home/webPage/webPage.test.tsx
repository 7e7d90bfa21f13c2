import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { startClient } from '../../../testing/startClient';
import { buildKeys } from '../../foundation/config';
import { openExternal } from '../../platform/openExternal';
import WebPageScreen from './WebPageScreen';

jest.mock('../../platform/openExternal', () => ({ openExternal: jest.fn() }));

beforeAll(() => Object.assign(buildKeys, { WEB_BASE: '/site' }));

function open(params?: object): void {
  const props = { route: { params } } as unknown as ComponentProps<typeof WebPageScreen>;
  render(<WebPageScreen {...props} />);
}

const texts = { title: 'What is a <b>stroke</b>?', content: '<p>Too little blood.</p>', subtitle: '', subcontent: '' };
const results = [
  { result: 'Higher risk', detail: 'Two in a hundred', recommendation: ['Walk', 'Sleep'] },
  { detail: 'No result here', recommendation: [] },
];

it.each<[name: string, params: object, shown: string[]]>([
  ['a page of the web, whatever else is given', { url: 'https://a.example', id: '20210' }, ['https://a.example']],
  ['texts', { isStatic: true, title: 'Facts', content: texts }, ['Facts', 'What is a stroke?', 'Too little blood.']],
  [
    'an interpretation rather than texts',
    { isStatic: true, interpretation: true, title: 'Facts', content: { title: '', content: results } },
    ['Interpretation', 'Higher risk', 'Two in a hundred', 'Walk', 'Sleep', 'No result here'],
  ],
  ['the title alone of an interpretation without results', { interpretation: true, content: {} }, ['Interpretation']],
])('shows %s', (_, params, shown) => {
  open(params);
  for (const text of shown) screen.getByText(text);
  expect(screen.queryAllByText(/\S/)).toHaveLength(shown.length);
});

it.each([undefined, { url: undefined }, { url: 'javascript:alert(1)' }, { isStatic: true }])(
  'stays empty, and loads nothing, when it is opened with %j',
  (params) => {
    open(params);
    expect(screen.queryAllByText(/\S/)).toEqual([]);
    expect(screen.queryByTestId('loading-component')).toBeNull();
  },
);

it('shows a page of the web site with its signs and links, after a second try', async () => {
  const { service } = await startClient();
  service.world.rules.push({ path: '/site/', status: 500, times: 1 });
  open({ id: '20210' });
  screen.getByTestId('loading-component');
  fireEvent.press(await screen.findByTestId('try-again'));
  await waitFor(() => screen.getByText('Terms of Service – Tessaron'));
  fireEvent.press(screen.getByText('support@example.com'));
  expect(openExternal).toHaveBeenCalledWith('mailto:support@example.com');
});
