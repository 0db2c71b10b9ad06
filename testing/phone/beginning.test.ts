import { onPhones } from './phone.ts'

const ANSWERS = [/on the move/, 'Sometimes', 'Some nights', 'From time to time', 'I welcome it', /^10 to 20/]

const answerEverything = async ({
  press,
  see,
  type,
  restart,
  system,
}: Parameters<Parameters<typeof onPhones>[1]>[0]) => {
  await press('Get Started!')
  await press('Start!')
  await type("What's your name?", 'Max')
  await press('Continue')
  await press('Other')
  await see('What year were you born?')
  await press('Continue')
  await press("Let's Do It!")
  await press('Mental health')
  await press(/^Fine/)
  await press('Focus')
  restart()
  await press('Continue')
  for (const answer of ANSWERS) await press(answer)
  await press('Visible progress')
  await press('Continue')
  await see('Focus')
  await press('Get My Plan')
  if (system === 'ios') {
    await press('No, I’ll do this on my own')
    await see('Hey, Max!')
    await press('OK, Remind Me')
  }
  await see('You are all set to start developing new habits')
  await press("Let's Do It!")
  await see('Discover')
}
onPhones('a new person answers the first questions', answerEverything, {
  onboardingHiddenScreens: ['LANDING'],
  magicDurationLoad: 1,
})

onPhones(
  'somebody in a hurry skips what can be skipped, and signs up on the way',
  async ({ press, see, type, system }) => {
    await press('Get Started!')
    await press('I’m In!')
    await press('Physical health')
    await press(/^Great/)
    await press('Endurance')
    await press('Continue')
    await press('Get My Plan')
    await press('Continue with email')
    await press('Sign up')
    await type('Email', `${system}@example.com`)
    await type('Password', 'secret-12')
    await type('Confirm Password', 'secret-12')
    await press('Sign Up')
    await see('Your Habit Plan is Ready!')
    await press('How It Works')
    await press('Continue')
    await see("What's your name?")
    await press('Skip')
    await see('How do you identify?')
    await press('Skip')
    await see('What year were you born?')
    await press('Skip')
    await press("Let's Do It!")
    await see('Discover')
  },
  {
    onboardingHiddenScreens: ['SUPPORT', 'NOTIFICATION'],
    personalInfoPlace: 'end',
    welcomeListType: 'new_screen',
    authPlaceInOnboarding: 'inside',
    skipOnbQuestions: true,
    skipOnbMeans: true,
    magicDurationLoad: 1,
  },
)
