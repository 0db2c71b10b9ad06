import { memo, useState, type ReactNode } from 'react'
import { TIME_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { getIsVibrationOff } from '@/core/settings/slice'
import { useAppSelector } from '@/core/store/hooks'
import { TYPES_PICKER } from '@/features/courses/state/constants'
import type { PageContents } from '@/features/courses/state/page-records'
import type { PageDraft, PageDraftContent } from '@/features/courses/state/records'
import { getStepsOfRows, getStepsRows } from '@/features/habits/components/small-steps'
import { StepsPikerComponent } from '@/features/habits/components/StepsPikerComponent'
import { DateTimePicker } from '@/ui/pickers/DateTimePicker'
import { WheelPage, type WheelPageProps } from './WheelPage'

type Props = Omit<WheelPageProps, 'onNext'> & {
  data: { content: PageContents['picker'] }
  draft?: PageDraft | null
  onNext: (result: { draft: PageDraftContent }) => unknown
  /** Stands above the wheel of a time, and shows the chosen one. */
  renderTime?: (time: string) => ReactNode
}

/** Asks for a time of day, or for the size of a small step. */
export const PickerPageComponent = memo(function PickerPageComponent(props: Props) {
  const Page = props.data.content.picker_type === TYPES_PICKER.TIME ? TimePage : StepsPage
  // A wheel reads its start once, so an answer that arrives later needs a new one.
  return <Page key={props.draft ? 'answered' : 'open'} {...props} />
})

const CROSSING = 0.4

function TimePage({ data, draft, onNext, renderTime, ...page }: Props) {
  const { title, subtitle, dayCycle } = data.content
  const [time, setTime] = useState(() => draft?.content.time ?? formatDate(new Date(), TIME_FORMAT))
  const isVibrationOff = useAppSelector(getIsVibrationOff)
  const wheel = (
    <>
      {renderTime?.(time)}
      <DateTimePicker
        mode={DateTimePicker.MODE.TIME}
        selectTime={time}
        dayCycle={dayCycle}
        isUseVibration={!isVibrationOff}
        onChange={date => setTime(formatDate(date, TIME_FORMAT))}
      />
    </>
  )
  const goOn = () => onNext({ draft: { time, id: draft?.content.id } })
  return <WheelPage {...page} {...{ title, subtitle, wheel }} crossing={CROSSING} onNext={goOn} />
}

function StepsPage({ data, draft, onNext, ...page }: Props) {
  const { title, subtitle } = data.content
  // What the wheels show is what counts, also for an amount that they do not have.
  const [steps, setSteps] = useState(() => getStepsOfRows(getStepsRows(draft?.content.value, draft?.content.unit)))
  const wheel = <StepsPikerComponent {...steps} onChange={(value, unit) => setSteps({ value, unit })} />
  return (
    <WheelPage {...page} {...{ title, subtitle, wheel }} crossing={CROSSING} onNext={() => onNext({ draft: steps })} />
  )
}
