import { ScrollView } from 'react-native';

export default function Lists() {
  return <ScrollView />;
}
