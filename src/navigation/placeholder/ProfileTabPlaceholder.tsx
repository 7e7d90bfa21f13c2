import { type ComponentProps, useEffect } from 'react';
import { actionGetGenericReports } from '../../core/reports/reportsSlice';
import { useAppDispatch } from '../../core/store/hooks';
import PlaceholderScreen from './PlaceholderScreen';

/** What the profile tab does besides being drawn: the home page shows a genetic profile of the persons it loads. */
export default function ProfileTabPlaceholder(props: ComponentProps<typeof PlaceholderScreen>) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(actionGetGenericReports());
  }, [dispatch]);
  return <PlaceholderScreen {...props} />;
}
