/*
 * Shows the list rows for owners, packages, countries, questions and notifications, with short,
 * long and absent texts. Presses come back to the page: most write what was pressed into the line
 * at the top, while a package row flips its own selection in the state. That makes it visible that
 * a row reports the right item.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Text from '../../src/components/elements/Text';
import CountryCodeItem from '../../src/components/rows/CountryCodeItem';
import HelpItem from '../../src/components/rows/HelpItem';
import NotificationItem from '../../src/components/rows/NotificationItem';
import OwnerItem from '../../src/components/rows/OwnerItem';
import PackageItem, { type PackageRecord } from '../../src/components/rows/PackageItem';
import { findCountries } from '../../src/foundation/countries';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const LONG = 'Gói xét nghiệm tầm soát nguy cơ ung thư di truyền cho cả gia đình, kèm tư vấn trước và sau xét nghiệm';
/**
 * These records are the starting state and are not changed later, as toggle() copies the one it
 * flips. The names serve as React keys and must stay unique.
 */
const PACKAGES: PackageRecord[] = [
  { name: 'Wellness' },
  { name: 'ONCO', display_name: LONG, isSelected: true, representative_color_code: 'ed3d7f' },
  { name: 'Cardio', isSelected: true, isRequired: true },
  { name: 'Baby', representative_color_code: '27ae60' },
];
const MINUTE = 60_000;
/**
 * Runs while the module loads, so the ages count from then and not from each render. ago(3000)
 * lies 50 hours back, a little over two days.
 */
const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString();
/**
 * The later entries lose fields step by step: the third has no created_at, and the last has
 * nothing but its id.
 */
const NOTIFICATIONS = [
  { id: 1, state: 0, title: 'Your report is ready', content: 'Open it on the profiles tab.', created_at: ago(5) },
  {
    id: 2,
    state: 1,
    title: 'Mẫu nước bọt của Nguyễn Thị Hồng Phượng đã đến phòng xét nghiệm',
    content: 'Kết quả sẽ có sau bốn tuần. Xem hướng dẫn tại https://example.com/huong-dan và www.example.com.',
    created_at: ago(3000),
  },
  { id: 3, state: 0, title: 'Payment', content: 'See https://example.com', detail: { action_type: 19 } },
  { id: 4 },
];

export default function RowsPage() {
  const { Fonts } = useTheme();
  const [packages, setPackages] = useState(PACKAGES);
  const [pressed, setPressed] = useState('nothing yet');
  // Flips the package at one place and keeps the other objects as they are. A missing isSelected
  // counts as off, so toggle(0) turns Wellness on. Working from the state handed in keeps quick
  // presses from overwriting each other.
  const toggle = (place: number) =>
    setPackages((all) =>
      all.map((item, index) => (index === place ? { ...item, isSelected: !item.isSelected } : item)),
    );

  // Both country searches share one list, so iso2 must be unique across their results. The
  // questions get the indexes 8, 9 and 10, which takes in the step from one digit to two, and the
  // last question is empty.
  return (
    <States>
      <Text style={[Fonts.text12, Fonts.textCenter]}>Pressed: {pressed}</Text>
      <State isWide name="OwnerItem">
        <OwnerItem item={{ name: 'Bản thân' }} onClickItem={({ name }) => setPressed(name)} />
        <OwnerItem item={{ name: `${LONG}` }} onClickItem={({ name }) => setPressed(name)} />
      </State>
      <State isWide name="PackageItem">
        {packages.map((item, index) => (
          <PackageItem key={item.name} item={item} onClickItem={() => toggle(index)} />
        ))}
      </State>
      <State isWide name="CountryCodeItem">
        {[...findCountries('+84'), ...findCountries('Saint Helena')].map((country) => (
          <CountryCodeItem key={country.iso2} item={country} onClickItem={({ label }) => setPressed(label)} />
        ))}
      </State>
      <State isWide name="HelpItem">
        {['What does the test tell me?', 'Tôi có thể xét nghiệm gen khi đang mang thai và cho con bú không?', ''].map(
          (question, index) => (
            <HelpItem
              key={question}
              item={{ question }}
              index={index + 8}
              textSearch="test"
              onClickItem={(item) => setPressed(item.question)}
            />
          ),
        )}
      </State>
      <State isWide name="NotificationItem">
        <View>
          {NOTIFICATIONS.map((item, index) => (
            <NotificationItem key={item.id} item={item} index={index} onClickItem={({ id }) => setPressed(`${id}`)} />
          ))}
        </View>
      </State>
    </States>
  );
}
