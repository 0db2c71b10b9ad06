import { useState, type ReactNode } from 'react'
import { TIME_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { TYPES_PICKER } from '@/features/courses/state/constants'
import type { PageContents } from '@/features/courses/state/page-records'
import type { PageDraft, PageDraftContent } from '@/features/courses/state/records'
import { getStepsOfRows, getStepsRows } from '@/features/habits/components/small-steps'
import { StepsPickerComponent } from '@/features/habits/components/StepsPickerComponent'
import { DateTimePicker } from '@/ui/pickers/DateTimePicker'
import { WheelPage, type WheelPageProps } from './WheelPage'

type Props = Omit<WheelPageProps, 'onNext'> & {
  data: { content: PageContents['picker'] }
  draft?: PageDraft | null
  onNext: (result: { draft: PageDraftContent }) => unknown
  /** Renders the chosen time above the wheel. */
  renderTime?: (time: string) => ReactNode
}

/** A page that asks for a time of day or the size of a small step. */
export function PickerPageComponent(props: Props) {
  const Page = props.data.content.picker_type === TYPES_PICKER.TIME ? TimePage : StepsPage
  // Wheels read their initial value once, so they are remounted when a stored answer arrives later.
  return <Page key={props.draft ? 'answered' : 'open'} {...props} />
}

const CROSSING = 0.4

function TimePage({ data, draft, onNext, renderTime, ...page }: Props) {
  const { title, subtitle, dayCycle } = data.content
  const [time, setTime] = useState(() => draft?.content.time ?? formatDate(new Date(), TIME_FORMAT))
  const wheel = (
    <>
      {renderTime?.(time)}
      <DateTimePicker
        mode={DateTimePicker.MODE.TIME}
        selectTime={time}
        dayCycle={dayCycle}
        onChange={date => setTime(formatDate(date, TIME_FORMAT))}
      />
    </>
  )
  const submit = () => onNext({ draft: { time, id: draft?.content.id } })
  return <WheelPage {...page} title={title} subtitle={subtitle} wheel={wheel} crossing={CROSSING} onNext={submit} />
}

function StepsPage({ data, draft, onNext, ...page }: Props) {
  const { title, subtitle } = data.content
  // Uses the values that the wheels show, even if the stored amount isn't among them.
  const [steps, setSteps] = useState(() => getStepsOfRows(getStepsRows(draft?.content.value, draft?.content.unit)))
  const wheel = <StepsPickerComponent {...steps} onChange={(value, unit) => setSteps({ value, unit })} />
  return (
    <WheelPage
      {...page}
      title={title}
      subtitle={subtitle}
      wheel={wheel}
      crossing={CROSSING}
      onNext={() => onNext({ draft: steps })}
    />
  )
}
