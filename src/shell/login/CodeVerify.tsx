import { CodeForm } from './CodeForm'
import { useInside } from './useInside'

export default function CodeVerify() {
  return <CodeForm road={useInside()} doneText="登录成功" />
}
