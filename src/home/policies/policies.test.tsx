/*
 * Checks the policies from the menu to the enlarged picture. The first test presses the rows in
 * four languages and compares what they navigate to, the second imports the documents themselves,
 * and the third takes one document through a failed fetch, a retry and the zoom. The language and
 * buildKeys are shared by the whole file, so each test that depends on a language sets it first.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { policyChart } from '../../../pictures/policies/charts';
import LayerHost from '../../components/layers/LayerHost';
import type { LoadPolicy } from '../../core/content/policies';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { buildKeys } from '../../foundation/config';
import { changeLanguage } from '../../foundation/texts/i18n';
import PolicyDetailScreen from './PolicyDetailScreen';
import PolicyScreen from './PolicyScreen';
import { policyDetail } from './policyTexts';

const { policyGeneral, serviceDelivery, paymentMethod, policyComplaint, serviceExchange } = policyDetail;
/**
 * Replaced by an empty mock, so a press only records its arguments.
 */
const navigate = jest.spyOn(NavigationHelper, 'navigate').mockImplementation();

// Early enough, because the row reads WEB_BASE when it is pressed and not when it is imported.
beforeAll(() => Object.assign(buildKeys, { WEB_BASE: 'https://site.example' }));
afterAll(() => changeLanguage('en'));

const printing = 'https://site.example/report-printing-request?source=ios&&lang=';

// After the language come the suffix for texts in three languages, the suffix for those in two,
// the page ids of terms and privacy, and the lang of the printing page. The last row shows that an
// unknown language falls back to English texts while its code still reaches the web address
// unchanged.
test.each([
  ['vi', 'VN', 'VN', '20010', '20001', 'vi'],
  ['zh-CN', 'CN', 'EN', '20011', '20002', 'zh'],
  ['en', 'EN', 'EN', '20210', '20207', 'en'],
  ['un', 'EN', 'EN', '20210', '20207', 'un'],
] as const)(
  'in the language "%s" the menu opens its texts',
  async (language, own, vietnameseOrEnglish, terms, privacy, lang) => {
    await act(() => changeLanguage(language));
    navigate.mockClear();
    render(<PolicyScreen />);
    // The first button on the page is not a row of the menu.
    for (const row of screen.getAllByRole('button').slice(1)) fireEvent.press(row);
    // Functions are equal only if they are the same one, so this proves which loader was passed
    // without calling it.
    expect(navigate.mock.calls.map(([, params]) => params)).toEqual([
      { title: 'general_transaction', content: policyGeneral[`content${own}`] },
      { title: 'service_delivery_process', content: serviceDelivery[`content${vietnameseOrEnglish}`] },
      { id: terms },
      { id: privacy },
      { title: 'payment_method', content: paymentMethod[`content${own}`] },
      { title: 'return_policy_complaint', content: policyComplaint[`content${vietnameseOrEnglish}`] },
      { title: 'service_exchange_cancellation_refund_policy', content: serviceExchange[`content${own}`] },
      { url: printing + lang },
    ]);
  },
);

test('every document has its sections, and every picture in them exists', async () => {
  const loaded = await Promise.all(
    Object.values(policyDetail).map((text) =>
      Promise.all(Object.values<LoadPolicy>(text).map(async (load) => (await load()).default)),
    ),
  );
  // Documents in the order of policyDetail, and in each the languages in the order of their keys:
  // the 2 in the third line is the Chinese paymentMethod.
  expect(loaded.map((text) => text.map((sections) => sections.length))).toEqual([
    [3, 3, 3],
    [1, 1],
    [3, 3, 2],
    [2, 1, 1],
    [5, 5, 5],
  ]);
  // Two levels are removed, documents and languages, which leaves one list of sections.
  const pictures = loaded.flat(2).filter(({ image }) => image);
  // Comparing the offenders with an empty list makes a failure print them.
  expect(pictures.filter(({ image = '', steps }) => !policyChart(image) || !steps?.length)).toEqual([]);
});

test('a document that could not be fetched is fetched anew; its picture can be enlarged', async () => {
  await changeLanguage('vi');
  // Only the first call is rejected; the next one runs the real import.
  const load = jest.fn(policyComplaint.contentVN).mockRejectedValueOnce(new Error('offline'));
  const props = { route: { params: { title: 'return_policy_complaint', content: load } } };
  render(
    <LayerHost>
      <PolicyDetailScreen {...(props as unknown as ComponentProps<typeof PolicyDetailScreen>)} />
    </LayerHost>,
  );
  screen.getByText('GIẢI QUYẾT KHIẾU NẠI');
  fireEvent.press(await screen.findByTestId('try-again'));
  await waitFor(() => screen.getByText('2. Quy trình giải quyết khiếu nại'));

  // What the picture shows stands below it, too
  screen.getByText('4. Trả lời');
  // No zoom button before the picture has reported its size.
  expect(screen.queryByLabelText('Phóng to')).toBeNull();
  const picture = screen.getByLabelText('2. Quy trình giải quyết khiếu nại');
  fireEvent(picture, 'load', { nativeEvent: { source: { width: 1000, height: 2000 } } });
  fireEvent.press(screen.getByLabelText('Phóng to'));
  screen.getByTestId('zoomed-picture');
  fireEvent.press(screen.getByLabelText('Đóng'));
  expect(screen.queryByTestId('zoomed-picture')).toBeNull();
});
