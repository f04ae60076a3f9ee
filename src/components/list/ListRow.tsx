import { memo, type ReactElement } from 'react'
import { type ListRenderItem, type ListRenderItemInfo, StyleSheet } from 'react-native'
import { Boundary } from '@/components/page/Boundary'
import { RetryButton } from '@/components/page/RetryButton'

interface Props<Row> extends ListRenderItemInfo<Row> {
  draw: ListRenderItem<Row>
}

/**
 * The list draws all its cells again whenever anything about it changes; a row that is still the same rests. One that
 * cannot be drawn takes no other with it.
 */
export const ListRow = memo(<Row,>(props: Props<Row>) => (
  <Boundary subject={props.item} renderFailure={(retry) => <RetryButton onPress={retry} style={styles.lost} />}>
    <DrawnRow {...props} />
  </Boundary>
)) as <Row>(props: Props<Row>) => ReactElement

const DrawnRow = <Row,>({ draw, ...row }: Props<Row>) => draw(row)

const styles = StyleSheet.create({ lost: { alignSelf: 'center', marginVertical: 16 } })
