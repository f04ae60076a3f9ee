import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { stepPictures } from '@/components/basic/stepPictures'
import { VSteps } from '@/components/basic/VSteps'
import { Slider } from '@/components/form/Slider'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const stages = ['申报', '建设', '并网', '交付']
const days = ['12.16', '12.17', '12.18', '12.19', '12.20', '12.21', '12.22']
const colors = { lineColor: '#D2E8FF', activeLineColor: Colors.blue }

export function Steps() {
  const [current, setCurrent] = useState(2)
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
      <Sample name="stepPictures" style={boxes.white}>
        <HSteps current={current} itemWidth={70} {...colors}>
          {stages.map((stage) => (
            <StepItem key={stage} icon={picture} onPress={setCurrent}>
              {stage}
            </StepItem>
          ))}
        </HSteps>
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

const dot = ({ index, current }: { index: number; current: number }) => (
  <View style={[styles.dot, index <= current && styles.done]} />
)

const picture = ({ index, current }: { index: number; current: number }) => {
  const { active, waiting, over } = stepPictures
  return <Image source={index < current ? over : (index === current ? active : waiting)[index]} />
}

const styles = StyleSheet.create({
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#D2E8FF' },
  done: { backgroundColor: Colors.blue },
  content: { minHeight: 60 },
})
