import { StyleSheet } from 'react-native';
import ModalGiftReceive from '../account/giftReceive/ModalGiftReceive';
import FloatingContactGene from '../components/floating/FloatingContactGene';
import Floating from '../components/layers/Floating';
import { Level } from '../components/layers/floating';
import LoadingComponent from '../components/loading/LoadingComponent';
import { useAffiliateMode, useAppSelector } from '../core/store/hooks';
import { Colors } from '../foundation/theme/Colors';

/** What floats over the screens of a signed-in user. */
export default function Overlays() {
  const isAdvocate = useAffiliateMode();
  const isChangingMode = useAppSelector(({ insist }) => insist.loadingChangeMode);
  return (
    <>
      <ModalGiftReceive />
      {!isAdvocate && <FloatingContactGene />}
      {isChangingMode && (
        <Floating level={Level.modeLoader}>
          <LoadingComponent haveLogo style={styles.white} />
        </Floating>
      )}
    </>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: Colors.white } });
