import { CodeForm } from './CodeForm'
import { outsideByCode } from './outside'

export const CodeVerifyPage = () => <CodeForm road={outsideByCode} />
