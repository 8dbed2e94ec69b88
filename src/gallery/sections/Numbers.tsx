import { ScrollView } from 'react-native';

export default function Numbers() {
  return <ScrollView />;
}
