import { ScrollView } from 'react-native';

export default function Countdowns() {
  return <ScrollView />;
}
