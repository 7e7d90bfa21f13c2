import { Image, StyleSheet } from 'react-native';
import type { NavBarProps } from '../../../components/navBar/NavBar';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';

const Logo = () => <Image source={Images.gene_logo} style={styles.logo} alt="" />;

/** The bar of pages about a person, a trait or a finding: their names stand below it. `person`: whose trait it is. */
export const geneBar = (person?: string): Omit<NavBarProps, 'title'> => ({
  subtitle: person,
  barTintColor: Colors.white,
  rightItemComponent: Logo,
});

const LOGO = scale(30);

const styles = StyleSheet.create({ logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 } });
