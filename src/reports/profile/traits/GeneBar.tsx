import { Image, StyleSheet } from 'react-native';
import NavBar from '../../../components/navBar/NavBar';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';

const Logo = () => <Image source={Images.gene_logo} style={styles.logo} alt="" />;

/** The bar of pages about a person, a trait or a finding: their names stand below it. `person`: whose trait it is. */
const GeneBar = ({ person }: { person?: string }) => (
  <NavBar subtitle={person} barTintColor={Colors.white} rightItemComponent={Logo} />
);
export default GeneBar;

const LOGO = scale(30);

const styles = StyleSheet.create({ logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 } });
