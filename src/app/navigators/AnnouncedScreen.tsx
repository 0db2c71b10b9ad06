import { useCallback, useEffect, useState, type ReactNode } from 'react'
import { afterTransitions } from '@/platform/app-life/transitions'
import { readHeading } from '@/platform/screen-reader/headings'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { HeadingContext, type HeadingView } from '@/ui/text/Heading'

/** Lets screen readers begin with the heading of a screen that has opened, and with that of each of its steps. */
export function AnnouncedScreen({ children }: { children: ReactNode }) {
  const isFocused = useIsScreenFocused()
  const [headings, setHeadings] = useState<HeadingView[]>([])
  const register = useCallback((heading: HeadingView) => {
    setHeadings(others => [...others, heading])
    return () => setHeadings(others => others.filter(other => other !== heading))
  }, [])
  const [first] = headings
  useEffect(() => {
    if (isFocused && first) return afterTransitions(() => readHeading(first))
  }, [isFocused, first])
  return <HeadingContext value={register}>{children}</HeadingContext>
}
