import { ScrollView } from 'react-native';

export default function Charts() {
  return <ScrollView />;
}
