import { AppRegistry, Text, View } from 'react-native';

/** The least that an application of the same make can be: what ours takes is measured against it. */
const Blank = () => (
  <View>
    <Text>Bienvenue</Text>
  </View>
);

AppRegistry.registerComponent('blank', () => Blank);
AppRegistry.runApplication('blank', { rootTag: document.getElementById('root') });
