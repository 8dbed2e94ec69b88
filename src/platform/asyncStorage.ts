export { default as asyncStorage } from '@react-native-async-storage/async-storage';
