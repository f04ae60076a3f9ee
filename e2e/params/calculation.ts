import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, account }) => {
  const [calculation] = world.calculations.of(account.id)
  return {
    CalculationResult: { id: calculation?.id },
    PvCalculationProjectInfo: { name: calculation?.projectName },
  }
}
export default params
