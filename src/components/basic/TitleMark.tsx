import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

/** The small gradient bar before a heading. */
export const TitleMark = () => (
  <LinearGradient colors={['#C84773', '#4D51D5']} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={styles.bar} />
)

const styles = StyleSheet.create({ bar: { width: 3, height: 12, marginRight: 7, borderRadius: 1 } })
