/*
 * Puts an organization with a hotline into the store and shows the floating call button, which
 * gets no props.
 */
import { useEffect } from 'react';
import FloatingCallGene from '../../src/components/floating/FloatingCallGene';
import { emptyProfile } from '../../src/core/account/emptyProfile';
import { profileKept } from '../../src/core/account/userProfileSlice';
import { useAppDispatch } from '../../src/core/store/hooks';
import { State, States } from '../States';

const organization = { id: 1, hotline: '1900 0000', hotline_text: 'Hotline' };

export default function FloatingCallGenePage() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The rest of the profile stays empty. This runs after the first render, so the button is
    // first drawn with whatever profile the store had.
    dispatch(profileKept({ ...emptyProfile, affiliator: { organization } }));
  }, [dispatch]);
  return (
    <States>
      <State name="At the lower right: press it to call, drag it">
        <FloatingCallGene />
      </State>
    </States>
  );
}
