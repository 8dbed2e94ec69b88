import { ScrollView } from 'react-native';

export default function Sliders() {
  return <ScrollView />;
}
