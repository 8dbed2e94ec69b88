import { ScrollView } from 'react-native';

export default function Sheets() {
  return <ScrollView />;
}
