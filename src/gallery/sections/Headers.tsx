import { ScrollView } from 'react-native';

export default function Headers() {
  return <ScrollView />;
}
