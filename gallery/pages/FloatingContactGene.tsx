import { Text } from 'react-native';
import FloatingContactGene from '../../src/components/floating/FloatingContactGene';

export default function FloatingContactGenePage() {
  return (
    <>
      <Text>The button floats at the lower right: drag it, press it, drag it to the top and press it again.</Text>
      <FloatingContactGene />
    </>
  );
}
