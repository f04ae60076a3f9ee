export async function openCamera(facing: 'back' | 'front'): Promise<MediaStream> {
  // Pages that are not served over HTTPS get no media devices at all.
  if (!navigator.mediaDevices) throw new DOMException('This page may not use a camera.', 'NotFoundError')
  const facingMode = facing === 'front' ? 'user' : 'environment'
  return navigator.mediaDevices.getUserMedia({ video: { facingMode, width: { ideal: 1920 } } })
}

export const closeCamera = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop()
}
