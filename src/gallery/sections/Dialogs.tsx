import { ScrollView } from 'react-native';

export default function Dialogs() {
  return <ScrollView />;
}
