import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import { Colors } from '../../foundation/theme/Colors';
import type { SvgIconName } from '../../foundation/theme/Svgxmls';
import { scale } from '../../foundation/theme/sizes';

/** Stands for a member, of whom there are no pictures. */
export default function MemberSign({ name }: { name: SvgIconName }) {
  return (
    <View style={styles.disc}>
      <SvgIcon name={name} width={scale(name === 'dao_kol_profile' ? 20 : 24)} />
    </View>
  );
}

const DISC = scale(40);

const styles = StyleSheet.create({
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteSmokeF0,
  },
});
