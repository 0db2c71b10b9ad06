import { onPhones } from './phone.ts'
import { signIn } from './start.ts'

const ONCE = { CHECK: 1 }

onPhones(
  'somebody who checks a habit off is asked how he likes the app',
  async phone => {
    const { press, see } = phone
    await signIn(phone)
    await press(/^Breathe for a minute/)
    await see('Trigger')
    await press(/^Breathe for a minute/)
    await see('1/1 done')
    await press('Close')
    if (phone.system === 'ios') {
      await see('Are you enjoying your habit-tracking experience?')
      await press('4 of 5 stars')
      await see('Thank you for your feedback!')
    } else {
      await see('Are you enjoying the app?')
      await press('Great')
      await press('Done')
    }
    await see('Discover')
  },
  {
    showCustomRateUsDialogAndroid: true,
    featureEstimationTriggers: ONCE,
    rateCoreFeaturesTriggers: ONCE,
  },
)

onPhones(
  'the survey comes with the second start, and is put off',
  async phone => {
    await signIn(phone)
    phone.restart()
    await phone.see('Help us improve')
    await phone.press('Maybe later')
    await phone.press('Profile')
    await phone.see('27 done')
  },
  { surveyConfig: { version: 1, session: 2, surveyLink: 'survey.example' } },
)
