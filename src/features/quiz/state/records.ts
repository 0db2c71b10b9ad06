export type QuizAnswer = { answer: string; is_right: boolean }
/** The description is shown once the question has been answered. */
export type QuizQuestion = { question: string; description?: string; answers: QuizAnswer[] }
/** Shown if the number of right answers is between the two bounds, inclusive. */
export type QuizResult = { title: string; description: string; preview: string; min_value: number; max_value: number }

export type Quiz = {
  id: string | number
  type: 'quiz'
  title: string
  description?: string
  preview?: string
  /** Minutes. */
  time_to_pass?: number
  /** Shows every answer as right. */
  show_all_answers_right?: boolean
  questions: QuizQuestion[]
  results: QuizResult[]
  in_bookmarks?: boolean
  is_liked?: boolean
  likes_count?: number
}
