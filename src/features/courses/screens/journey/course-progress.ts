import type { JourneyChapter, JourneyModule } from '../../state/records'

/** A module is available if the previous one is completed. */
export const isModuleAvailable = (course: JourneyModule[], index: number) =>
  index === 0 || course[index - 1].is_completed

export const isCourseStarted = (course: JourneyModule[]) => course[0]?.chapters[0]?.is_completed ?? false
export const isCourseCompleted = (course: JourneyModule[]) => course.every(module => module.is_completed)

const PER_ROW = 3

/** Splits chapters into rows of three. If one would be alone in the last row, the last two rows have two each. */
export function getRows(chapters: JourneyChapter[]) {
  const isAlone = chapters.length > PER_ROW && chapters.length % PER_ROW === 1
  const inFullRows = isAlone ? chapters.length - 2 : chapters.length
  const rows = []
  for (let i = 0; i < inFullRows; i += PER_ROW) rows.push(chapters.slice(i, Math.min(i + PER_ROW, inFullRows)))
  return isAlone ? [...rows, chapters.slice(-2)] : rows
}
