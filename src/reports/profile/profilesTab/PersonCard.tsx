import type { TrackingProfile } from '../../../core/profiles/records';
import { isUnderWay } from '../../../core/reports/issue';
import type { ProfileCardProps } from './PersonHead';
import ProfileTabItem from './ProfileTabItem';
import ProfileTabTrackingItem from './ProfileTabTrackingItem';

/** A tested person, with reports or on the way to the first one. What may be a report leads to the reports. */
export default function PersonCard(props: ProfileCardProps & { item: TrackingProfile }) {
  const Card = props.item.test_reports?.every(isUnderWay) === false ? ProfileTabItem : ProfileTabTrackingItem;
  return <Card {...props} />;
}
