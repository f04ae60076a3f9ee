import { StackActions, useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { PictureViewer } from '@/components/media/preview/PictureViewer'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useParams } from '@/hooks/useParams'
import { savePhoto } from '@/platform/photoLibrary'
import { Colors } from '@/theme'
import { hasReadWritePermission, reportLibraryFailure } from '@/utils/mediaPermission'
import { frame } from '../media/frame'

export interface MediaPageParams {
  /** The photo's address, as the camera reports it. */
  path: string
  type: 'photo'
  onMediaReceived: MediaReceivedCallback
}

/** Shows the photo that has just been taken: use it, or take another one. */
export default function MediaPage() {
  const { path, type, onMediaReceived } = useParams<'MediaPage'>()
  const navigation = useNavigation()
  const [loaded, setLoaded] = useState(false)
  const saving = useRef(false)

  const save = async () => {
    if ((await hasReadWritePermission(navigation, 'save photos')) === false) return
    await savePhoto(path)
    // The user may have gone back to the camera in the meantime.
    if (!navigation.isFocused()) return
    onMediaReceived(path, type)
    // Closes the camera, too.
    navigation.dispatch(StackActions.pop(2))
  }
  const confirm = async () => {
    if (saving.current) return
    saving.current = true
    try {
      await save()
    } catch (error) {
      reportLibraryFailure(error, navigation)
    }
    saving.current = false
  }

  return (
    // Until the photo can be seen, the camera shows through.
    <View style={[styles.page, !loaded && styles.unseen]}>
      <PageContainer headerShown={false} backgroundColor={Colors.black} safeAreaShown>
        <View style={frame.topBar} />
        <PictureViewer pictures={[{ uri: path }]} first={0} onLoadEnd={() => setLoaded(true)} />
        <View style={[frame.bottomBar, styles.bottomBar]}>
          <Pressable role="button" style={frame.button} onPress={() => navigation.goBack()}>
            <Text style={frame.buttonText}>重拍</Text>
          </Pressable>
          <Pressable role="button" style={frame.button} onPress={confirm}>
            <Text style={frame.buttonText}>使用照片</Text>
          </Pressable>
        </View>
      </PageContainer>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  unseen: { opacity: 0 },
  /** As high as the two lower bars of the camera. */
  bottomBar: { height: 172 },
})
