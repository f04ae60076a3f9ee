import { Camera } from 'expo-camera'

/** Only "authorized" lets the camera run. "restricted": nobody can allow it, or there is no camera. */
export type CameraPermission = 'authorized' | 'not-determined' | 'denied' | 'restricted'

const toPermission = ({ status }: { status: string }): CameraPermission => {
  if (status === 'granted') return 'authorized'
  return status === 'denied' ? 'denied' : 'not-determined'
}

export const cameraPermission = {
  get: async () => toPermission(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermission(await Camera.requestCameraPermissionsAsync()),
}
