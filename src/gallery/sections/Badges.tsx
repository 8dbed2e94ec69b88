import { ScrollView } from 'react-native';

export default function Badges() {
  return <ScrollView />;
}
