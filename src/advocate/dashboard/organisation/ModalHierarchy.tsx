/*
 * Fades the organisation's tree in over the window and turns a press on a node into a choice or a
 * change of screen. The loaded root goes through `Loaded` into `HierarchyComponent`, whose presses
 * come back to `press`. With `assignLead` the chosen branch is handed to the caller; otherwise a
 * branch or an advocate opens its own screen. Visibility belongs to the caller, who is asked
 * through `closeModal`.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import Loaded, { type LoadedRecord } from '../../../components/loading/Loaded';
import { useFade } from '../../../components/motion';
import type { Branch } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import HierarchyComponent from './HierarchyComponent';

interface Props {
  /**
   * Turned to false, it starts the fading out; the content stays mounted until that is over.
   */
  modalHierarchy: boolean;
  closeModal: () => void;
  /** The caller's own branch with all below it. */
  tree: LoadedRecord<Branch>;
  /** A branch is chosen for leads, instead of being opened. */
  assignLead?: boolean;
  /**
   * Called only together with `assignLead`, and also for the root, then with `managedBranch`.
   */
  setManagedBranch?: (branch?: Branch) => void;
  /** The caller's own branch, for which the root stands. */
  managedBranch?: Branch;
}

/** The organisation below a branch, over the whole window. */
export default function ModalHierarchy(props: Props) {
  const { modalHierarchy, closeModal, tree, assignLead = false, setManagedBranch, managedBranch } = props;
  const { t } = useTexts();
  const { opacity, isPresent } = useFade(modalHierarchy);
  // Has to stay below the hooks, which must run in the same order at every render.
  if (!isPresent) return null;

  const press = (node?: Branch, above?: Branch) => {
    // A node that is neither a branch nor an advocate does nothing, and the tree stays open. The
    // root comes without a node and passes.
    if (node && !node.is_branch && !node.is_advocate_only) return;
    closeModal();
    // Pressing the root leaves `node` undefined, so the caller's own branch is chosen. Without
    // `assignLead` the same press only closes the tree, as neither case below applies.
    if (assignLead) setManagedBranch?.(node ?? managedBranch);
    else if (node?.is_branch) NavigationHelper.push('RevenueEarningsScreen', { managed_branch: node });
    else if (node) {
      // The tree doesn't say after which group an advocate's leads are classified: after the one of the branch
      const lead_definition_group_code = (above?.organization ?? managedBranch?.organization)
        ?.lead_definition_type_group;
      // `node` is spread last, so a group code it carries itself wins over the one worked out
      // here. For an advocate right below the root, `above` is the root; `managedBranch` helps out
      // where the branch above has no organisation.
      NavigationHelper.navigate('AdvocateDashBoardScreen', { advocate: { lead_definition_group_code, ...node } });
    }
  };
  // While fading out, the page takes no more presses, so a second one can't navigate again.
  return (
    <Floating level={Level.sheet} isLeaving={!modalHierarchy} onBack={closeModal}>
      <DialogBox
        aria-label={t('affiliate.choose_unit')}
        style={[StyleSheet.absoluteFill, styles.page, { opacity }]}
        pointerEvents={modalHierarchy ? 'auto' : 'none'}
        testID="hierarchy"
      >
        <Touchable
          style={styles.close}
          onPress={closeModal}
          accessibilityLabel={t('close')}
          eventName={AnalyticTracking.advocate.CLOSE_MODAL_HIERACHY}
          testID="close-hierarchy"
        >
          <Image source={Images.IC_CLOSE} style={styles.cross} resizeMode="contain" alt="" />
        </Touchable>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Loaded page={tree}>
            {(root) => <HierarchyComponent data={[root]} onPressNode={press} assignLead={assignLead} />}
          </Loaded>
        </ScrollView>
      </DialogBox>
    </Floating>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Dimens.navBarPaddingTop, backgroundColor: Colors.white },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: scale(56),
    height: scale(56),
    paddingRight: percentOfWidth(5),
  },
  cross: { width: scale(16), height: scale(16) },
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: 60 },
});
