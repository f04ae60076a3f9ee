export async function scanPicture(base64: string): Promise<string> {
  const picture = new Image()
  picture.src = `data:image/jpeg;base64,${base64}`
  await picture.decode()
  const canvas = document.createElement('canvas')
  canvas.width = picture.width
  canvas.height = picture.height
  canvas.getContext('2d')?.drawImage(picture, 0, 0)
  const { readCode } = await import('./browser/codeReader')
  const text = readCode(canvas)
  if (!text) throw new Error('There is no code in the picture.')
  return text
}
