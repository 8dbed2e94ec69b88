import { ScrollView } from 'react-native';

export default function Choices() {
  return <ScrollView />;
}
