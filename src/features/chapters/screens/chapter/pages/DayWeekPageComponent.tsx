import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import { DaysWeekPicker } from '@/ui/pickers/DaysWeekPicker'
import { dh, dw } from '@/ui/theme/dimensions'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { Buttons } from '../../../components/page-buttons/Buttons'
import { PageTitle } from '../../../components/PageTitle'
import { WrapperContent } from '../../../components/WrapperContent'
import { DayFlags } from './DayFlags'
import type { PageProps } from './page-props'

/** A page that asks for the days of the habit. */
export function DayWeekPageComponent(props: PageProps<'week_days'>) {
  const { data, draft, button, animValue, animValueButton, disabledButtons, onNext, onSkip } = props
  const [days, setDays] = useState(() => (draft?.content.days?.length ? draft.content.days : DAYS_NAMES_LIST_MUTABLE))
  return (
    <>
      <WrapperContent button={button} style={styles.content}>
        <FadeInVertical progress={animValue} window={[0, 0.6]}>
          <PageTitle text={data.content.title} />
        </FadeInVertical>
        <FadeInVertical progress={animValue} window={[0.4, 1]} style={styles.picker}>
          <DayFlags days={days} />
          <DaysWeekPicker select={days} onSelect={setDays} theme={DaysWeekPicker.THEMES.GREEN} />
        </FadeInVertical>
      </WrapperContent>
      <Buttons
        button={button}
        animValue={animValueButton}
        disabled={disabledButtons}
        onNext={() => onNext({ draft: { days } })}
        onSkip={onSkip}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { justifyContent: 'flex-start', paddingTop: dh(14) },
  picker: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: dw(15) },
})
