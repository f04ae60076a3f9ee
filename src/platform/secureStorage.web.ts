/** A browser offers pages no credential storage. */
export { storage as secureStorage } from './storage'
