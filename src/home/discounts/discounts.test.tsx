import { fireEvent, screen } from '@testing-library/react-native';
import { showCard } from '../../../testing/showCard';
import Discounts from './Discounts';

it.each([
  ['full', ['TabShop', { fromHome: true }]],
  [
    'old',
    [
      'CategoryDetailScreen',
      {
        category: { name: 'In the shop', test_categories: expect.objectContaining({ length: 5 }) },
        isDiscount: true,
        isHomePage: true,
      },
    ],
  ],
])('all offers stand in the shop that the user has (%s)', async (name, target) => {
  const { opened } = await showCard(Discounts, name);
  expect(screen.getAllByTestId(/^discount-/)).toHaveLength(5);
  fireEvent.press(screen.getByText('View all'));
  expect(opened).toEqual([target]);
});
