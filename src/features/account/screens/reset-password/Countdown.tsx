import { useEffect, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { formatDate } from '@/core/dates/date'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'

type Props = {
  /** A Unix timestamp in seconds. */
  finishTime: number
  /** Format of the time left, such as "mm:ss". */
  format: string
  textStyle?: StyleProp<TextStyle>
  onFinish: () => void
}

/** Shows the time left, computed from the clock because timers stop while the app is in the background. */
export function Countdown({ finishTime, format, textStyle, onFinish }: Props) {
  const [left, setLeft] = useState<number | null>(null)
  const finish = useLatestCallback(onFinish)
  useEffect(() => {
    const timer = setInterval(() => {
      const now = Math.max(0, finishTime * 1000 - Date.now())
      setLeft(now)
      if (now > 0) return
      clearInterval(timer)
      finish()
    }, 1000)
    return () => clearInterval(timer)
  }, [finishTime, finish])

  // `formatDate` takes a date, so the time left is added to a midnight.
  const text = left === null ? '' : formatDate(new Date(2000, 0, 1, 0, 0, 0, left), format)
  return <TextComponent style={textStyle}>{text}</TextComponent>
}
