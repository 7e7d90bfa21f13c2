import { RefreshControl as PlatformRefreshControl, type RefreshControlProps } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';

/** Pull to refresh for any scroll view or list: `refreshControl={<RefreshControl … />}`. */
export default function RefreshControl(props: RefreshControlProps) {
  return <PlatformRefreshControl tintColor={Colors.lightBlue} colors={[Colors.lightBlue]} {...props} />;
}
