import { ScrollView } from 'react-native';

export default function Coins() {
  return <ScrollView />;
}
