import { closeCamera, openCamera } from './browser/openCamera'
import type { CameraPermission } from './cameraPermission'

export type { CameraPermission }

const permissions: Record<PermissionState, CameraPermission> = {
  granted: 'authorized',
  prompt: 'not-determined',
  denied: 'denied',
}

export const cameraPermission = {
  async get(): Promise<CameraPermission> {
    try {
      return permissions[(await navigator.permissions.query({ name: 'camera' as PermissionName })).state]
    } catch {
      // Some browsers tell only when the camera is opened.
      return 'not-determined'
    }
  },
  async request(): Promise<CameraPermission> {
    try {
      closeCamera(await openCamera('back'))
      return 'authorized'
    } catch (error) {
      return error instanceof DOMException && error.name === 'NotAllowedError' ? 'denied' : 'restricted'
    }
  },
}
