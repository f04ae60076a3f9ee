/*
 * Lists the world's accounts, with the name as title, in one unpaged answer.
 */
import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'

serve(groups['3.0'].user.index, ({ world }) => {
  const dataList = world.people.accounts.map(({ id, name }) => ({ id, title: name }))
  return { dataList, total: dataList.length }
})
