import { fireEvent, screen } from '@testing-library/react-native'

/** For tests: Android's back key, of which only the window in front hears. */
export const pressBackKey = () =>
  fireEvent(screen.container.queryAll(({ type }) => type === 'Modal').at(-1) ?? screen.container, 'requestClose')
