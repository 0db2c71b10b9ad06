import type { Picture } from '@/ui/pictures/images'

/** The pictures of the answers to the onboarding's questions. */
export const questionImages = {
  MENTAL_BIG: require('./questions/mental-big.png') as Picture,
  PHYSICAL_BIG: require('./questions/physical-big.png') as Picture,

  ICON_GREAT: require('./questions/icon-great.png') as Picture,
  ICON_GREAT_PH: require('./questions/icon-great-ph.png') as Picture,
  ICON_FINE: require('./questions/icon-fine.png') as Picture,
  ICON_OK: require('./questions/icon-ok.png') as Picture,
  ICON_OK_SECOND: require('./questions/icon-ok-second.png') as Picture,
  ICON_NOT_GREAT: require('./questions/icon-not-great.png') as Picture,

  ENERGY_LEVELS: require('./questions/energy-levels.png') as Picture,
  PHYSICAL_STRENGTH: require('./questions/physical-strength.png') as Picture,
  ENDURANCE: require('./questions/endurance.png') as Picture,
  WEIGHT: require('./questions/weight.png') as Picture,
  FLEXIBILITY: require('./questions/flexibility.png') as Picture,
  IMMUNITY: require('./questions/immunity.png') as Picture,
  FOCUS: require('./questions/focus.png') as Picture,
  CALM: require('./questions/calm.png') as Picture,
  SLEEP: require('./questions/sleep.png') as Picture,
  PRODUCTIVITY: require('./questions/productivity.png') as Picture,
  STRESS_RESILIENCE: require('./questions/stress-resilience.png') as Picture,
  SELF_ESTEEM: require('./questions/self-esteem.png') as Picture,

  VISIBLE_PROGRESS: require('./questions/visible-progress.png') as Picture,
  SUCCESS_STORIES: require('./questions/success-stories.png') as Picture,
  CHALLENGES: require('./questions/challenges.png') as Picture,
  EXPERTS_ADVICE: require('./questions/experts-advice.png') as Picture,
  INSIGHTFUL_CONTENT: require('./questions/insightful-content.png') as Picture,

  TOTALLY_READY: require('./questions/totally-ready.png') as Picture,
  NOT_REALLY: require('./questions/not-really.png') as Picture,
  NOT_SURE: require('./questions/not-sure.png') as Picture,
} as const
