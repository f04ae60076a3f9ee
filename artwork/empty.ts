import { stage } from './kit/stage'

export default {
  'no-network': stage('unplugged'),
  failed: stage('cloudOff'),
  'no-result': stage('search'),
  'no-permission': stage('locked'),
  'no-message': stage('bell'),
  'no-task': stage('task'),
  'sales-person': stage('findPerson'),
}
