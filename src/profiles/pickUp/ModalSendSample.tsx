/*
 * Shows the request for a pick-up: the chosen kits, the address and a note, with buttons to cancel
 * and confirm. State and decisions come in as props, so this component neither sends nor checks.
 * Edits leave through callbacks: the kits and the address are changed elsewhere, and the note goes
 * back to the caller as it is typed, so it can outlast this dialog. An empty customerAddress turns
 * the address row into a link for adding one.
 */
import { Image, StyleSheet, View } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import TextBox from '../../components/inputs/TextBox';
import type { KitToCollect } from '../../core/profiles/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { type Division, getAddressLabel } from './pickUpRules';

interface Props {
  isOpen: boolean;
  /** All that wait. */
  kitsCollect?: readonly KitToCollect[];
  /** Those that shall be picked up. */
  listKitSelect?: readonly KitToCollect[];
  /**
   * Goes into the address label together with the street, so it isn't shown while the street is
   * empty.
   */
  division: Division;
  /** The street; empty as long as no address is confirmed. */
  customerAddress: string;
  note: string;
  setNote: (note: string) => void;
  loading: boolean;
  /**
   * Decided by the caller; false disables the confirm button, while cancelling stays possible.
   */
  canSend: boolean;
  onClose: () => void;
  /**
   * Reached from the pencils and from the row for adding a kit.
   */
  onEditKit: () => void;
  showAddressModal: () => void;
  submitRequest: () => void;
}

/** Which samples shall be picked up, and where. */
export default function ModalSendSample(props: Props) {
  const { kitsCollect = [], listKitSelect = [], division, customerAddress, note, setNote, loading } = props;
  const { onClose, onEditKit, showAddressModal } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { length: count } = listKitSelect;
  // One kit takes the singular text; another count, 0 included, takes the plural.
  const question = t(count === 1 ? 'homepage.want_tessaron_take_saliva' : 'homepage.want_tessaron_take_salivas', {
    value: count,
  });

  // The title is plain text, so the bold tags of the question are cut out. While loading, the
  // close handler is withheld and cancel is disabled, so the dialog stays until the answer is in.
  // A pencil stands at the chosen kits if more than one waits, and the row for adding shows while
  // some aren't chosen: with 2 waiting and 1 chosen both are there, with 2 of 2 just the pencils,
  // with 1 of 1 neither.
  return (
    <Dialog
      isOpen={props.isOpen}
      title={question.replace(/<\/?b>/g, '')}
      isForm
      onClose={loading ? undefined : onClose}
      buttons={[
        { title: t('cancel'), kind: 'outline', onPress: onClose, disabled: loading },
        {
          title: t('homepage.confirm'),
          onPress: props.submitRequest,
          disabled: !props.canSend,
          loading,
          preCheckInternet: true,
          testID: 'send-pick-up',
        },
      ]}
      testID="pick-up-dialog"
    >
      <View style={styles.kits}>
        {listKitSelect.map((kit, index) => (
          <View key={kit.id} style={[styles.kit, index > 0 && styles.further]}>
            <View style={styles.fill}>
              <Text nOfLines={1} style={Fonts.text16Semi}>
                {kit.customer_data?.name}
              </Text>
              <Text style={[Fonts.text14, Fonts.textDimGray]}>{kit.tessaron_id && `ID: ${kit.tessaron_id}`}</Text>
            </View>
            {kitsCollect.length > 1 && <Pencil label={t('homepage.list_of_sample')} onPress={onEditKit} />}
          </View>
        ))}
        {count < kitsCollect.length && (
          <Touchable style={[styles.kit, styles.further]} onPress={onEditKit}>
            <Image source={Images.IC_PLUS} style={styles.plus} tintColor={Colors.lightBlue} resizeMode="contain" />
            <Text style={[Fonts.text16Semi, styles.link]}>{t('homepage.add_sample')}</Text>
          </Touchable>
        )}
      </View>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{t('homepage.to_address')}</Text>
      {customerAddress ? (
        <View style={styles.address}>
          <Text style={[Fonts.text16, Fonts.textUnderline, styles.fill]}>
            {getAddressLabel(customerAddress, division)}
          </Text>
          <Pencil label={t('homepage.update_address')} onPress={showAddressModal} />
        </View>
      ) : (
        <Touchable style={styles.address} onPress={showAddressModal} testID="add-address">
          <Text style={[Fonts.text16Semi, styles.link]}>{t('homepage.add_address')}</Text>
        </Touchable>
      )}
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{t('affiliate.note')}</Text>
      <TextBox
        value={note}
        onChangeText={setNote}
        placeholder={t('homepage.note_if_any')}
        accessibilityLabel={t('affiliate.note')}
        testID="input-note"
      />
    </Dialog>
  );
}

/**
 * A picture has no words, so the label is what a screen reader says. The button is 44 wide and
 * high around a sign of 18, which keeps it easy to hit.
 */
const Pencil = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable style={styles.pencil} onPress={onPress} accessibilityLabel={label}>
    <Image source={Images.IC_EDIT} style={styles.sign} resizeMode="contain" />
  </Touchable>
);

/**
 * The line between two rows belongs to the lower one as its top border, so the first kit has none
 * against the frame.
 */
const styles = StyleSheet.create({
  kits: { borderWidth: 1, borderColor: Colors.brightGray, borderRadius: scale(8) },
  kit: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingLeft: scale(16), paddingVertical: scale(8) },
  further: { borderTopWidth: 1, borderTopColor: Colors.brightGray },
  fill: { flex: 1 },
  plus: { width: scale(20), height: scale(20), marginRight: scale(8) },
  link: { color: Colors.janitor },
  label: { marginTop: scale(16), marginBottom: scale(6) },
  address: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  pencil: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sign: { width: 18, height: 18 },
});
