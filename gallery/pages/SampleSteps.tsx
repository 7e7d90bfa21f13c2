/*
 * Shows the steps that a sample goes through, in the newer and the older form, and the holder row.
 * The newer steps are written out here, while the older ones pass through olderRow() first, which
 * makes the rows that TrackingTimeItem takes. Both lists are built once as the module loads.
 */
import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { olderRow } from '../../src/profiles/sampleSteps/olderSteps';
import TrackingItemComponent from '../../src/profiles/sampleSteps/TrackingItemComponent';
import TrackingItemHolder from '../../src/profiles/sampleSteps/TrackingItemHolder';
import TrackingTimeItem from '../../src/profiles/sampleSteps/TrackingTimeItem';
import { State, States } from '../States';

/**
 * Past, present and future get the same text, so the words shown do not depend on which tense a
 * step picks.
 */
const words = (name: string) => ({
  name_past: name,
  name_present: name,
  name_future: name,
  step_description_past: 'Mẫu của bạn đã đến nơi an toàn.',
  step_description_present: 'Mẫu của bạn đã đến nơi an toàn.',
  step_description_future: 'Mẫu của bạn đã đến nơi an toàn.',
});
/**
 * Two steps are active and dated, the second of them failed. The third has just the expected date
 * of the report.
 */
const steps = [
  { ...words('Đã nhận mẫu nước bọt của bạn'), active: true, changed_at: '2026-12-10' },
  { ...words('Cần lấy lại mẫu'), active: true, changed_at: '2026-12-12', is_failed_state: true },
  { ...words('Your report'), report_available_at: '2027-01-08' },
];
const older = ['DONE', 'DOING', 'PENDING'].map((status) =>
  olderRow({ status, state: { name: 'Phân tích tại phòng xét nghiệm' }, short_text: 'About 15 working days' }),
);
const stay = () => undefined;

export default function SampleStepsPage() {
  // Nothing on this page is attached to the ref; it is there because the steps take one. Note that
  // lastItem receives the number of steps, 3, and not the last index, 2.
  const list = useRef<FlatList>(null);
  return (
    <States>
      <State isWide name="TrackingItemComponent">
        {steps.map((item, index) => (
          <TrackingItemComponent
            key={index}
            item={item}
            index={index}
            dataTracking={steps}
            lastItem={steps.length}
            geneTestFirst={{ gender: 2 }}
            refFlatList={list}
          />
        ))}
      </State>
      <State name="TrackingTimeItem">
        {older.map((item, index) => (
          <TrackingTimeItem key={index} item={item} index={index} total={older.length} onClickItem={stay} />
        ))}
      </State>
      <State name="TrackingItemHolder">
        <TrackingItemHolder index={0} total={1} />
      </State>
    </States>
  );
}
