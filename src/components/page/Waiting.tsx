import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors } from '@/theme'
import { LoadingIcon } from './LoadingIcon'

/** Milliseconds after which an empty page looks broken. */
const PATIENCE = 500

/** An empty page; when it stays for longer, it shows that something is under way. */
export function Waiting() {
  const [long, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.page}>{long && <LoadingIcon type="lottie" theme="tint" />}</View>
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.bgLight },
})
