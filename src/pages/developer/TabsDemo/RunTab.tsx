import { SampleLines } from './SampleLines'

export const RunTab = () => <SampleLines lines={['Run', 'Run', 'Run', 'Demo', 'Demo']} />
