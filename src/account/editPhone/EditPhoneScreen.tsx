import { Image, StyleSheet, View } from 'react-native';
import { useNumberChange } from '../../components/contactNumber/useNumberChange';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import { useContacts } from '../../core/profiles/loads';
import type { LiteCustomer } from '../../core/profiles/records';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { formatPhoneNumber } from '../../foundation/formats/phone';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { useTheme } from '../../foundation/theme/useTheme';

/** The user's own number, and those under which the tested persons are called. */
export default function EditPhoneScreen() {
  const { t } = useTexts();
  const userprofile = useAppSelector((state) => state.userprofile.userprofile);
  const contacts = useContacts();
  const { edit, layers } = useNumberChange({ buttonTitle: t('done') });

  return (
    <Page title={t('contact_number')} toEdge>
      <OwnNumber name={userprofile.name} phone={userprofile.phone} hasOthers={Boolean(contacts.content?.length)} />
      <Loaded page={contacts} isPart>
        {(people) =>
          people.length || userprofile.phone ? (
            people.map((person) => <PersonRow key={person.id} person={person} onEdit={edit} />)
          ) : (
            <EmptyState text={t('cart_and_shop.nothing_on_sale')} />
          )
        }
      </Loaded>
      {layers}
    </Page>
  );
}

interface OwnNumberProps {
  name: string | null;
  phone: string;
  hasOthers: boolean;
}

function OwnNumber({ name, phone, hasOthers }: OwnNumberProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.own}>
      {/* Others sign in with an e-mail address */}
      {Boolean(phone) && (
        <>
          <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
            {t('booking.signin_number')}
          </Text>
          <Text style={[Fonts.text18Semi, styles.ownName]}>{name}</Text>
          <Text style={styles.number}>{phone}</Text>
          <View style={styles.divider} />
        </>
      )}
      {hasOthers && (
        <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
          {t('booking.other_contact_numbers')}
        </Text>
      )}
    </View>
  );
}

interface PersonRowProps {
  person: LiteCustomer;
  onEdit: (person: LiteCustomer) => void;
}

function PersonRow({ person, onEdit }: PersonRowProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <Text style={Fonts.text18Semi}>{person.name}</Text>
        <Text style={styles.number}>{formatPhoneNumber(person.phone)}</Text>
      </View>
      <Touchable
        style={styles.edit}
        onPress={() => onEdit(person)}
        eventName={AnalyticTracking.profile.SHOW_MODAL_UPDATE_CONTACT_NUMBER}
        eventParams={{ ...person }}
        accessibilityLabel={`${t('booking.update_contact_number')}: ${person.name ?? ''}`}
        testID={`edit-contact-${person.id}`}
      >
        <Image source={Images.IC_EDIT} tintColor={Colors.lightBlue} style={styles.pencil} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

const BUTTON = 36;

const styles = StyleSheet.create({
  own: { paddingHorizontal: 20, paddingTop: 12 },
  ownName: { marginTop: 12 },
  number: { marginTop: 2, color: Colors.darkGray },
  divider: { height: 1, marginVertical: 20, backgroundColor: Colors.lightGray },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 72, marginHorizontal: 20 },
  person: { flex: 1, marginRight: 12 },
  edit: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    borderWidth: 1,
    borderColor: Colors.lightBlue,
  },
  pencil: { width: 16, height: 16 },
});
