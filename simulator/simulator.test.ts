/** @jest-environment node */
import { startSimulator } from './server'

test('answers over HTTP', async () => {
  const simulator = await startSimulator({ port: 0 })
  const response = await fetch(`${simulator.url}/api/manager/user/version?account=13800000001`)
  console.log(response.status, await response.text(), simulator.requests)
  await simulator.stop()
})
