import { ScrollView } from 'react-native';

export default function Colours() {
  return <ScrollView />;
}
