/**
 * Holds the featured types that get a badge, and the text key for the label of each.
 */
export const FEATURED_TYPES = {
  IDEAS_FOR_HABITS: 'ideas_for_habits',
  EXPERTS_SAY: 'experts_say',
  FAQS_WITH_EXPERTS: 'faqs_with_experts',
} as const

export const FEATURED_TYPES_LOCALIZATION: Partial<Record<string, string>> = {
  ideas_for_habits: 'FEATURED.IDEAS_FOR_HABITS',
  experts_say: 'FEATURED.EXPERTS_SAY',
  faqs_with_experts: 'FEATURED.FAQS_WITH_EXPERTS',
}
