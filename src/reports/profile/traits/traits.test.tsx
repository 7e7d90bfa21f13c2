/*
 * Tests the rules for traits directly, then opens the real screens against a simulated service.
 * The helper signs in, sets the service's rules and waits for the trait's page, so each screen
 * test starts from a page that is already filled. The cases cover a change of trait, a failed load
 * and the way to a finding and back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../../testing/openScreen';
import { startClient } from '../../../../testing/startClient';
import DiscoveryDetail from './DiscoveryDetail';
import TraitDetailScreen from './TraitDetailScreen';
import { geneOrigin, traitAsked } from './traitRules';

it('asks for the trait of a highlight, not for the highlight', () => {
  // The highlight's own id, 5071, must give way to its trait_id, 322. The type and the code come
  // from the highlight too, as it has no category.
  expect(traitAsked({ id: 5071, trait_id: 322, trait_type: 1, score_mapper_id: 'Grip', name: 'Grip' })).toEqual({
    id: 322,
    type: 1,
    code: 'Grip',
    name: 'Grip',
  });
});

it('leaves out what isn’t known of a gene', () => {
  // Returns the key itself, so the expected text shows which labels were used.
  const t = (key: string) => key;
  const gene = { code: 'GC', location: '4q13.3', description: 'Carries vitamin D.' };
  // A result of 9 has no entry in the table of results and there is no value, so of the three
  // parts of the variant only the location is left.
  expect(geneOrigin({ gene, result: 9, description: 'Less of it.' }, t)).toBe(
    '<b style="font-size: 18px">GC</b><br/>Carries vitamin D.<br/><b>test_report.location: 4q13.3.</b><br/>Less of it.',
  );
});

const customer = { id: 9902, gender: 1 };

async function open(...rules: object[]) {
  const client = await startClient();
  client.signIn('lab');
  // Added before the screen opens, so that the very first load already meets them.
  client.service.world.rules.push(...(rules as []));
  const item = { id: 301, category: { name: 'Vitamin D', score_mapper_id: 'VitD', trait_type: 1 }, result_score: 3.8 };
  const others = { DiscoveryDetail };
  openScreen(client, 'TraitDetailScreen', TraitDetailScreen, { item, customer }, others);
  // This heading is drawn with the trait's content, so the tests may look for the rest without
  // waiting.
  await screen.findByText('Discoveries');
  return client.service;
}

it('shows another trait in the place of the first: nothing of that one stands under its name', async () => {
  const service = await open();
  screen.getByText(/^Genetic score 38 of 100/);
  const path = '/api/v2/customer/9902/trait/310/';
  // Fails once only: the first load of trait 310 falls back on the list's record, and the press on
  // the notice below then succeeds.
  service.world.rules.push({ path, status: 500, times: 1 });
  fireEvent.press(await screen.findByTestId('trait-310'));
  // What the list knew of it stays, and can be asked for again
  await screen.findByTestId('outdated');
  // The score of 3.7 was known to the list, while the sentence with 37 of 100 arrives only with
  // the full record.
  expect(screen.getAllByText('3.7')).not.toHaveLength(0);
  expect(screen.queryByText(/^Genetic score 38 of 100/)).toBeNull();
  fireEvent.press(screen.getByTestId('outdated'));
  await screen.findByText(/^Genetic score 37 of 100/);
});

it('counts no findings where only the card of the trait is known', async () => {
  // With no limit on the failures, the page has just the item from the route, which holds neither
  // a count nor a list of findings, so a dash appears and not 0.
  await open({ path: '/api/v2/customer/9902/trait/301/', status: 500 });
  screen.getByText('Genetic discoveries in total: –');
});

it('opens a finding and comes back to the trait by its card', async () => {
  await open();
  fireEvent.press(screen.getByText('Plan your vitamin D, don’t leave it to chance'));
  await screen.findByText('Genetic origin');
  // The finding's page shows its parent trait as a card, and pressing that leads back to the
  // trait.
  fireEvent.press(screen.getByTestId('trait-301'));
  await screen.findByText('Genetic analysis');
});
