import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import { until } from '../../../testing/until';
import type { GeneticProfile } from '../../core/reports/records';
import { actionGetMiniGenetic, actionUpdateMiniGenetic } from '../../core/reports/reportsSlice';
import MiniGenetic from './MiniGenetic';

async function open(name: string) {
  const client = await showCard(MiniGenetic, name);
  const { getState, dispatch } = client.store;
  await act(async () => {
    dispatch(actionGetMiniGenetic());
    await until(() => getState().reports.miniGenetic.data !== null);
  });
  return client;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const isMarked = (text: string) => screen.getByRole('radio', { name: text }).props.accessibilityState.checked;

const discovery = (id: number) => ({ id, condensed_result: `Finding ${id}` });
const category = (name: string, count: number) => ({
  name,
  category_type: 1,
  traits: [{ id: 1, result_recommendations: Array.from({ length: count }, (_, index) => discovery(index + 1)) }],
});

it('shows another person of the family from the first category on', async () => {
  const { sent, opened, store } = await open('full');
  expect(screen.getByText('Lê Hoài An')).toBeTruthy();
  press('Taste');
  expect(isMarked('Taste')).toBe(true);

  fireEvent.press(screen.getByTestId('button-other-profile'));
  // By name, without the one who is shown and the child who has no report
  expect(screen.getAllByTestId(/^select-/).map(({ props }) => props.accessibilityLabel)).toEqual([
    'Select Phạm Mai Chi',
    'Select Trần Quốc Bảo',
  ]);
  fireEvent.press(screen.getByLabelText('Select Trần Quốc Bảo'));
  await waitFor(() => expect(isMarked('Vitamins and minerals')).toBe(true));
  const { data, idSelected } = store.getState().reports.miniGenetic;
  expect(data?.name).toBe('Trần Quốc Bảo');
  expect(sent().at(-1)).toBe(`GET /api/v2/customer/${idSelected}/`);

  press('View details');
  expect(opened).toEqual([['ProfileDetailScreen', { item: data }]]);
});

it('tells four discoveries and leads to the others', async () => {
  const { store, opened } = await open('old');
  expect(screen.queryByTestId('button-other-profile')).toBeNull();
  const data: GeneticProfile = { profile_detail: [{ categories: [category('Four', 4), category('Five', 5)] }] };
  act(() => void store.dispatch(actionUpdateMiniGenetic({ data })));
  expect(screen.queryByText('View all')).toBeNull();
  press('Five');
  expect(screen.getAllByText(/^Finding/)).toHaveLength(4);
  press('View all');
  press('Finding 4');
  expect(opened.map(([route]) => route)).toEqual(['ProfileDetailScreen', 'DiscoveryDetail']);
});
