import { render, screen } from '@testing-library/react-native'
import { OverScreensHost } from '@/components/dialog/modal/OverScreens'
import { Text } from '@/components/text/Text'
import { ReleaseWindow } from './ReleaseWindow'

test('a forced update that comes first is shown first', async () => {
  await render(
    <OverScreensHost>
      <ReleaseWindow forced onClose={() => {}}>
        <Text>update</Text>
      </ReleaseWindow>
      <ReleaseWindow onClose={() => {}}>
        <Text>notes</Text>
      </ReleaseWindow>
    </OverScreensHost>,
  )
  expect(screen.getByText('update')).toBeTruthy()
  expect(screen.queryByText('notes')).toBeNull()
})
