import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';

/** The field in which a person's name is typed. */
export const nameField = StyleSheet.create({
  box: {
    flex: 0,
    minHeight: scale(50),
    justifyContent: 'center',
    paddingHorizontal: scale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightBlue,
    backgroundColor: Colors.whiteSmoke,
  },
  text: { height: '100%', fontSize: scale(16) },
});
