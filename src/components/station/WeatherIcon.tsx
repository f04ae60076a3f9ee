import { Image, StyleSheet } from 'react-native'
import { weatherPicture } from './weather/weatherPicture'

interface Props {
  /** The platform's weather code. */
  type?: number | string | null
}

export function WeatherIcon({ type }: Props) {
  return <Image source={weatherPicture(type)} style={styles.icon} fadeDuration={0} />
}

const styles = StyleSheet.create({ icon: { width: 24, height: 21 } })
