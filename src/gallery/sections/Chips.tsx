import { ScrollView } from 'react-native';

export default function Chips() {
  return <ScrollView />;
}
