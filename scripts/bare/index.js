// The least that the same stack can draw: what the client's own times are held against.
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text, View } from 'react-native';

registerRootComponent(() => createElement(View, { testID: 'bare' }, createElement(Text, null, 'Tessaron')));
