import { ScrollView } from 'react-native';

export default function Fields() {
  return <ScrollView />;
}
