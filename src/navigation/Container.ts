export { NavigationContainer as Container } from '@react-navigation/native';
