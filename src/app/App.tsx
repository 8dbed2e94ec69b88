import { Text, View } from 'react-native';
import { storage } from '@/platform/storage';
export default function App() {
  return (
    <View>
      <Text>{storage.getString('x') ?? 'ciao'}</Text>
    </View>
  );
}
