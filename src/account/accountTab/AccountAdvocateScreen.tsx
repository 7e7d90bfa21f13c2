import { actionGetUserProfile } from '../../core/account/userProfileSlice';
import { useAppDispatch } from '../../core/store/hooks';
import AccountTab from './AccountTab';

/** Advocate mode loads the profile itself; here the user can ask for it anew. */
export default function AccountAdvocateScreen() {
  const dispatch = useAppDispatch();
  return <AccountTab isAdvocateMode refreshing={false} onRefresh={() => dispatch(actionGetUserProfile())} />;
}
