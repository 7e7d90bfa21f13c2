/*
 * Shows a plain card with a title and, below it, cards to choose from.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Card from '../../src/components/elements/Card';
import Text from '../../src/components/elements/Text';
import SectionTitle from '../../src/components/titles/SectionTitle';
import { useTheme } from '../../src/foundation/theme/useTheme';

const PERSONS = ['Lê Hoài An', 'Phạm Mai Chi'];

export default function CardPage() {
  const { Common, Fonts, Layout } = useTheme();
  // One index for both persons, so choosing one gives up the other: a press on the second sets 1,
  // and the first no longer matches. The same comparison sets the look and `aria-checked`, which
  // keeps what is seen and what is read out in step.
  const [chosen, setChosen] = useState(0);
  return (
    <View style={[Layout.fill, Common.backgroundAzure, Common.viewContent, { paddingTop: 20 }]}>
      <Card>
        <SectionTitle title="Your order" place="card">
          <Text style={Fonts.text14Semi}>Edit</Text>
        </SectionTitle>
        <Text style={Fonts.text16}>Sức khỏe tim mạch, 2 người</Text>
      </Card>
      {PERSONS.map((name, index) => (
        <Card
          key={name}
          isChosen={index === chosen}
          onPress={() => setChosen(index)}
          role="radio"
          aria-checked={index === chosen}
        >
          <Text style={Fonts.text16Semi}>{name}</Text>
        </Card>
      ))}
    </View>
  );
}
