import type { TrackingProfile } from '../../../core/profiles/records';
import type { ProfileCardProps } from './PersonHead';
import ProfileTabItem from './ProfileTabItem';
import ProfileTabTrackingItem from './ProfileTabTrackingItem';
import { isIssued } from './profileRules';

/** A tested person, with reports or on the way to the first one. */
export default function PersonCard(props: ProfileCardProps & { item: TrackingProfile }) {
  const Card = props.item.test_reports?.some(isIssued) ? ProfileTabItem : ProfileTabTrackingItem;
  return <Card {...props} />;
}
