import { ScrollView } from 'react-native';

export default function Inputs() {
  return <ScrollView />;
}
