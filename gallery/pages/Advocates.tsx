/*
 * Shows the parts of the advocate dashboard, one state below the other, with made-up figures and
 * names. The sample data stands outside the component, so its identity stays the same between
 * drawings. State inside the component makes the tabs, date pickers, sheet and modal work as they
 * would in the app.
 */
import { useRef, useState } from 'react';
import SegmentedTabBar from '../../src/advocate/dashboard/export/SegmentedTabBar';
import HierarchyComponent from '../../src/advocate/dashboard/organisation/HierarchyComponent';
import CalendarListComponent from '../../src/advocate/dashboard/periods/CalendarListComponent';
import MonthPicker from '../../src/advocate/dashboard/periods/MonthPicker';
import type { Range } from '../../src/advocate/dashboard/periods/ranges';
import RevenueBranchComponent from '../../src/advocate/dashboard/revenueBox/RevenueBranchComponent';
import Bounceable from '../../src/advocate/dashboard/switchMode/Bounceable';
import ModalNotAccessibleSupport from '../../src/advocate/dashboard/switchMode/ModalNotAccessibleSupport';
import ModalSelectOrganization from '../../src/advocate/dashboard/switchMode/ModalSelectOrganization';
import NotiIcon from '../../src/advocate/dashboard/switchMode/NotiIcon';
import OnOffSwitch from '../../src/components/choices/OnOffSwitch';
import TickBox from '../../src/components/choices/TickBox';
import Button from '../../src/components/elements/Button';
import Text from '../../src/components/elements/Text';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import { State, States } from '../States';

/**
 * The first entry becomes month `2026-01` with a revenue of 18,000,000 and earnings of 1,800,000.
 * The five amounts add up to 150, which agrees with the totals of 150,000,000 and 15,000,000
 * handed to the chart below; change them together. The `0` before the month suits up to nine
 * entries.
 */
const months = [18, 23, 40, 40, 29].map((amount, index) => ({
  month: `2026-0${index + 1}`,
  revenue: amount * 1_000_000,
  earnings: amount * 100_000,
}));
/**
 * The index serves as id and sets the revenues apart: 70 and 71.
 */
const branches = ['Khách hàng cá nhân', 'Priority customers'].map((name, id) => ({
  branch: { id, name },
  total_revenue: 70 + id,
}));
const advocate = { id: 9, name: 'Đoàn Khánh Vy', is_advocate_only: true };
/**
 * Covers the different kinds of node: a root with an admin, a branch that holds an advocate, and a
 * branch without children.
 */
const tree = {
  id: 1,
  name: 'Bank of Voz',
  is_branch: true,
  admins: [{ name: 'Viên Thế Hùng' }],
  children: [
    { id: 2, name: 'Sài Gòn', is_branch: true, children: [advocate] },
    { id: 3, name: 'Thủ Đức', is_branch: true },
  ],
};
/**
 * One unit that stands alone and one that belongs to an organisation, so that both forms can be
 * seen in the list.
 */
const units = [
  { id: 1, name: 'Example Clinic' },
  { id: 2, name: 'Sài Gòn', organization: { id: 8, name: 'Bank of Voz' } },
];

export default function AdvocatesPage() {
  // Also drives the switch further down: it is on at the first tab and off at the second.
  const [tab, setTab] = useState(0);
  const [range, setRange] = useState<Range>([]);
  // Apart from `range`, so that days chosen in the calendar don't change the month picker. Both
  // start with nothing chosen.
  const [days, setDays] = useState<Range>([]);
  // Set by the button and handed to the modal with its setter, so the modal can close itself.
  const [isRefused, setRefused] = useState(false);
  // The sheet is opened and closed through this handle, not by a prop. It is null until the sheet
  // is mounted, hence the `?.` at both calls.
  const sheet = useRef<SheetHandle>(null);
  return (
    <States>
      <State isWide name="RevenueBranchComponent">
        <RevenueBranchComponent
          organization_statistic={months}
          dataChart={{ total_revenue: 150_000_000, total_earnings: 15_000_000 }}
          lowerGradeData={branches}
          allow_member_access_earning
        />
      </State>
      <State name="HierarchyComponent">
        <HierarchyComponent data={[tree]} />
      </State>
      <State name="SegmentedTabBar">
        <SegmentedTabBar tabs={['Month', 'Day']} activeTab={tab} goToPage={setTab} />
      </State>
      <State isWide name="MonthPicker">
        <MonthPicker value={range} onChange={setRange} />
      </State>
      <State isWide name="CalendarListComponent">
        <CalendarListComponent value={days} onChange={setDays} />
      </State>
      <State name="Bounceable">
        <Bounceable>
          <Text>View details</Text>
        </Bounceable>
      </State>
      <State name="NotiIcon">
        <NotiIcon />
      </State>
      <State name="OnOffSwitch, TickBox">
        <OnOffSwitch isOn={tab === 0} />
        <TickBox isTicked />
        <TickBox isTicked={false} />
      </State>
      <State name="ModalSelectOrganization">
        <Button title="Choose" onPress={() => sheet.current?.open()} />
        <ModalSelectOrganization
          refOrg={sheet}
          support_organizations={units}
          organization={units[0]}
          hideModalSelect={() => sheet.current?.close()}
        />
      </State>
      <State name="ModalNotAccessibleSupport">
        <Button title="Open the cart" onPress={() => setRefused(true)} />
        <ModalNotAccessibleSupport visible={isRefused} setShowModal={setRefused} />
      </State>
    </States>
  );
}
