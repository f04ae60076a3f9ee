/*
 * Shows the step indicators and the slider. One `current` index drives all three step samples:
 * pressing a step in `HSteps` or `WizardSteps` moves them together, while `VSteps` only follows.
 * The slider has a separate index into `days`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { stepPictures } from '@/components/basic/stepPictures'
import { VSteps } from '@/components/basic/VSteps'
import { WizardSteps } from '@/components/basic/WizardSteps'
import { Slider } from '@/components/form/Slider'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const stages = ['申报', '建设', '并网', '交付']
/**
 * Also used as React keys for the weather icons, whose types run from 10 to 16 by position, so the
 * dates must be unique.
 */
const days = ['12.16', '12.17', '12.18', '12.19', '12.20', '12.21', '12.22']
const colors = { lineColor: '#D2E8FF', activeLineColor: Colors.blue }

export function Steps() {
  // Zero-based, so 2 is 并网. `setCurrent` is passed directly as `onPress`, which relies on the step
  // handing over its index as the first argument.
  const [current, setCurrent] = useState(2)
  // Index of the last day, 12.22; it must stay within `days`, as the text below the slider looks
  // it up there.
  const [day, setDay] = useState(6)
  return (
    <>
      <Sample name="HSteps：点按切换" style={boxes.white}>
        <HSteps current={current} {...colors}>
          {stages.map((stage) => (
            <StepItem key={stage} icon={dot} onPress={setCurrent}>
              {stage}
            </StepItem>
          ))}
        </HSteps>
      </Sample>
      <Sample name="WizardSteps" style={boxes.white}>
        <WizardSteps
          current={current}
          itemWidth={70}
          steps={stages.map((label, index) => ({ label, picture: pictureOf(index, current), onPress: setCurrent }))}
        />
      </Sample>
      <Sample name="VSteps right" style={boxes.white}>
        <VSteps current={current} stepPosition="right" iconContainerWidth={40} {...colors}>
          {stages.map((stage) => (
            <StepItem key={stage} icon={dot}>
              <Text style={styles.content}>{`${stage}的说明`}</Text>
            </StepItem>
          ))}
        </VSteps>
      </Sample>
      <Sample name="Slider" style={boxes.white}>
        <Slider
          axis={{ above: days, below: days.map((each, index) => <WeatherIcon key={each} type={10 + index} />) }}
          initIndex={day}
          onChange={setDay}
        />
        <Text>{`已选 ${days[day]}`}</Text>
      </Sample>
    </>
  )
}

/**
 * Given to `StepItem` as a function, so each dot is drawn from its own position. With `current` 2,
 * dots 0 to 2 are blue and dot 3 keeps the pale colour; `styles.done` comes second so that its
 * background wins.
 */
const dot = ({ index, current }: { index: number; current: number }) => (
  <View style={[styles.dot, index <= current && styles.done]} />
)

/**
 * Finished steps share one picture, while the others are looked up by index. With `current` 2,
 * steps 0 and 1 get `over`, step 2 gets `active[2]` and step 3 gets `waiting[3]`. A further stage
 * therefore needs an entry in both lists.
 */
const pictureOf = (index: number, current: number) =>
  index < current ? stepPictures.over : stepPictures[index === current ? 'active' : 'waiting'][index]

const styles = StyleSheet.create({
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#D2E8FF' },
  done: { backgroundColor: Colors.blue },
  content: { minHeight: 60 },
})
