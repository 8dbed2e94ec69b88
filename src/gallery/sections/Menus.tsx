import { ScrollView } from 'react-native';

export default function Menus() {
  return <ScrollView />;
}
