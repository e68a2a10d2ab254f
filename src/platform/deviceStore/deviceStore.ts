export { default as deviceStore } from '@react-native-async-storage/async-storage';
