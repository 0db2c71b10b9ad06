export type QuizAnswer = { answer: string; is_right: boolean }
/** The description is shown once the question has been answered. */
export type QuizQuestion = { question: string; description?: string; answers: QuizAnswer[] }
/** Shown when the number of right answers lies between the two bounds, which count as well. */
export type QuizResult = { title: string; description: string; preview: string; min_value: number; max_value: number }

export type Quiz = {
  id: string | number
  type: 'quiz'
  title: string
  description?: string
  preview?: string
  /** Minutes. */
  time_to_pass?: number
  /** Any choice is shown as right. */
  show_all_answers_right?: boolean
  questions: QuizQuestion[]
  results: QuizResult[]
  in_bookmarks?: boolean
  is_liked?: boolean
  likes_count?: number
}
