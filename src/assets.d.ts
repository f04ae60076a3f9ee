declare module '*.png' {
  const picture: number
  export default picture
}
declare module '*.gif' {
  const picture: number
  export default picture
}
declare module '*.ttf' {
  const font: number
  export default font
}
declare module '*.html' {
  const page: number
  export default page
}
