/*
 * Draws the icons of the bottom tabs, each in an active and an inactive state from one shape. A
 * shape is split into path data by role (body, inside, beside, front), and tabIcon turns those
 * parts into a drawing. The coordinates of all shapes share one scale, so the icons match in size.
 */
import type { Family } from '../parts/svg';
import { type TabShape, tabIcon } from '../parts/tabIcon';

const home: TabShape = {
  body: 'M3.8 10.9L11 4.4a1.5 1.5 0 0 1 2 0L20.2 10.9V18.7A1.8 1.8 0 0 1 18.4 20.5H5.6A1.8 1.8 0 0 1 3.8 18.7Z',
  inside: 'M9.4 20.4V15.6A1.4 1.4 0 0 1 10.8 14.2H13.2A1.4 1.4 0 0 1 14.6 15.6V20.4',
};

/**
 * The handle ends at 7.6, just above the bag's upper edge at 8, and so stays apart from the body.
 */
const shop: TabShape = {
  body: 'M5.9 8H18.1A1.4 1.4 0 0 1 19.5 9.3L20.2 18.6A1.8 1.8 0 0 1 18.4 20.5H5.6A1.8 1.8 0 0 1 3.8 18.6L4.5 9.3A1.4 1.4 0 0 1 5.9 8Z',
  inside: 'M8.4 11.4A3.6 3.6 0 0 0 15.6 11.4',
  beside: 'M8.4 7.6V7A3.6 3.6 0 0 1 15.6 7V7.6',
};

/**
 * The two strands swap sides on their way down, from 15.8 to 21.4 and back, which makes them cross
 * once.
 */
const profile: TabShape = {
  body: 'M4.6 7.4a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0-7.2 0ZM2.6 20.5V18.9A4.9 4.9 0 0 1 7.5 14H9.4A3.6 3.6 0 0 1 12.2 15.4V20.5Z',
  beside:
    'M15.8 5.4V6.2C15.8 11.6 21.4 13.4 21.4 19.6V20.5M21.4 5.4V6.2C21.4 11.6 15.8 13.4 15.8 19.6V20.5M16.4 8.3H20.8M16.4 17.5H20.8',
};

/**
 * The body is left open at the lower right, where the front part has its place.
 */
const feeds: TabShape = {
  body: 'M10.2 20.2H5.4A1.9 1.9 0 0 1 3.5 18.3V5.4A1.9 1.9 0 0 1 5.4 3.5H14.6A1.9 1.9 0 0 1 16.5 5.4V7.6',
  inside: 'M7 7.6H13M7 11.4H9.6',
  beside: 'M14.9 21H17.7',
  front: 'M11.4 18.2H21.2C20 17.2 19.9 16.4 19.9 14.2A3.6 3.6 0 0 0 12.7 14.2C12.7 16.4 12.6 17.2 11.4 18.2Z',
};

/**
 * A circle needs two half arcs, because an arc that ends at its own start draws nothing.
 */
const account: TabShape = {
  body: 'M3.2 12a8.8 8.8 0 1 0 17.6 0a8.8 8.8 0 1 0-17.6 0Z',
  inside: 'M9.1 10a2.9 2.9 0 1 0 5.8 0a2.9 2.9 0 1 0-5.8 0ZM6.6 18.5C7.2 16.4 9 15.6 12 15.6S16.8 16.4 17.4 18.5',
};

/**
 * The three bars share their foot at 17 and differ in their tops.
 */
const dashboard: TabShape = {
  body: 'M4 12.6H6.6V17H4ZM10.7 4.6H13.3V17H10.7ZM17.4 8.8H20V17H17.4Z',
  beside: 'M3.6 20.5H20.4',
};

export const drawings: Family = {
  'ic_tab_home.png': tabIcon(home, true),
  'ic_tab_home_unactive.png': tabIcon(home, false),
  'ic_tab_shop.png': tabIcon(shop, true),
  'ic_tab_shop_unactive.png': tabIcon(shop, false),
  'ic_tab_profile.png': tabIcon(profile, true),
  'ic_tab_profile_unactive.png': tabIcon(profile, false),
  'ic_tab_feeds.png': tabIcon(feeds, true),
  'ic_tab_feeds_unactive.png': tabIcon(feeds, false),
  'ic_tab_account.png': tabIcon(account, true),
  'ic_tab_account_unactive.png': tabIcon(account, false),
  'ic_tab_dashboard.png': tabIcon(dashboard, true),
  'ic_tab_dashboard_unactive.png': tabIcon(dashboard, false),
};
