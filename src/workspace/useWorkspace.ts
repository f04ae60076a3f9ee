import { createContext, useContext } from 'react'
import { profiles } from './profile'

/** Screens outside both workspaces (first launch, login) look like "3.0". */
export const WorkspaceContext = createContext(profiles['3.0'])

export const useWorkspace = () => useContext(WorkspaceContext)
