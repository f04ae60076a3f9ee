import active1 from '@/assets/img/steps/step-1.png'
import active2 from '@/assets/img/steps/step-2.png'
import active3 from '@/assets/img/steps/step-3.png'
import active4 from '@/assets/img/steps/step-4.png'
import over from '@/assets/img/steps/step-over.png'
import overRead from '@/assets/img/steps/step-over-read.png'
import waiting1 from '@/assets/img/steps/step-wait-1.png'
import waiting2 from '@/assets/img/steps/step-wait-2.png'
import waiting3 from '@/assets/img/steps/step-wait-3.png'
import waiting4 from '@/assets/img/steps/step-wait-4.png'

/** Markers for the `StepItem`s of a wizard, 20 × 20; those with a number by place. */
export const stepPictures = {
  active: [active1, active2, active3, active4],
  waiting: [waiting1, waiting2, waiting3, waiting4],
  over,
  /** Done, and beyond the step that is shown. */
  overRead,
} as const
