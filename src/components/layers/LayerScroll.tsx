/** What scrolls within a sheet or dialog. Android and browsers keep the field that is typed into in view by themselves. */
export { ScrollView as default } from 'react-native';
