import { stage } from './kit/stage'

export default {
  failed: stage('cloudOff'),
  'no-message': stage('bell'),
  'sales-person': stage('findPerson'),
}
