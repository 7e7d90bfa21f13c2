import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import type { Highlight } from '../../../core/reports/records';
import GenericReportDetail from './GenericReportDetail';
import { traitGroups } from './traitGroups';

async function open(params: RouteParams['GenericReportDetail']) {
  const client = await startClient();
  client.signIn('lab4');
  return { ...openScreen(client, 'GenericReportDetail', GenericReportDetail, params), world: client.service.world };
}

it('groups traits by their first category, those without one last', () => {
  const trait = (id: number, category?: number) => ({
    id,
    category: { genetic_categories: category ? [{ id: category }] : [] },
  });
  const groups = traitGroups([trait(1, 7), trait(2), trait(3, 2), trait(4, 7), trait(5, 11)]);
  expect(groups.map(({ traits }) => traits.map(({ id }) => id))).toEqual([[3], [1, 4], [5], [2]]);
});

it('shows a report with what else there is to read and to unlock', async () => {
  const { route } = await open({ id: 507 });
  expect(await screen.findByText('Fitness')).toBeTruthy();
  expect(await screen.findByTestId('other-report-501')).toBeTruthy();
  expect(screen.queryByTestId('other-report-507')).toBeNull();
  expect(await screen.findByText('You may be interested in')).toBeTruthy();

  // A highlight is asked for by the id of its trait
  fireEvent.press(screen.getByText('Good endurance'));
  expect(route()).toMatchObject({ name: 'TraitDetailScreen', params: { item: { id: 322 } } });
});

it('shows all discoveries after a press, and nothing of a locked highlight', async () => {
  await open({ id: 507 });
  const more = await screen.findByText('View full list of 5 discoveries');
  // Muscle strength: its standing is in the record
  expect(screen.queryByText('Average strength')).toBeNull();
  fireEvent.press(more);
  expect(screen.queryByText('View full list of 5 discoveries')).toBeNull();
});

it('leads from what is locked to its test in the shop', async () => {
  const { route } = await open({ id: 507 });
  fireEvent.press(await screen.findByLabelText('Unlock to view'));
  await waitFor(() => expect(route()?.name).toMatch(/ProductDetail|ShopDetailScreen/));
});

it('offers a preview to unlock, and loads nothing for it', async () => {
  const cancer: Highlight = { id: 1, trait_type: 3, name: 'Bowel cancer', variant_count: { PL: -1, H: 2, PR: 1 } };
  const report = {
    id: 507,
    service: { id: 3 },
    highlights: [cancer],
    traits: [{ id: 5, category: { name: 'Fat' }, result_score: 9 }],
  };
  const { world, isOpen, route } = await open({ id: 507, isReportTeaser: true, dataReportTeaser: report });
  fireEvent.press(await screen.findByText('Unlock'));
  expect(route()).toMatchObject({ name: 'ShopDetailScreen', params: { idItem: 3 } });
  act(() => NavigationHelper.goBack());
  // Locked counts name no kind of variant
  expect(screen.queryByText(/variant/)).toBeNull();
  expect(screen.queryByText('Request PDF report')).toBeNull();
  fireEvent.press(screen.getByText('Bowel cancer'));
  await waitFor(() => expect(isOpen()).toBe(true));
  expect(world.requests.filter(({ path }) => path.includes('test-report'))).toHaveLength(0);
});
