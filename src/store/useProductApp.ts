import { useSelector } from 'react-redux'
import type { StoreState } from './state'

/** The product app that the user is in. */
export const useProductApp = () => useSelector((state: StoreState) => state.tavioKestleVersion?.current)
