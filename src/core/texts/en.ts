/** Every text of the app, grouped by the screen that shows it. Placeholders look like %{name}. */
export const en = {
  BUG: 'Bug',
  FEEDBACK: 'Feedback',
  OTHER: 'Other',
  SERVER_ERRORS: {
    11: 'This user already exists. You can sign in instead.',
    12: 'Wrong pair login/password.',
    13: 'No user with these credentials.',
    14: 'No user with these credentials.',
    15: 'Wrong code, try again.',
    16: 'This code is no longer valid.',
    17: 'This code is no longer valid.',
    18: 'Message limit reached, try later.',
    OTHER: 'That did not work. Please try again.',
  },
  HABIT_ERRORS: {
    NOT_ADDED: 'Your habit was not added. Please try again.',
    NOT_SAVED: 'Your changes were not saved. Please try again.',
    NOT_DELETED: 'Your habit was not deleted. Please try again.',
    NOT_LOADED: 'Your habits could not be loaded.',
    CATALOGUE_NOT_LOADED: 'We could not load a habit for you. Please try again.',
  },
  HABIT_SELECT_TYPE: {
    TITLE: 'Pick a new one',
    SINGLE_HABIT: {
      TITLE: 'Single habit',
      DESCRIPTION: 'A simple step to improve your lifestyle',
    },
    ROUTINE: {
      TITLE: 'Routine',
      DESCRIPTION: 'A multi-action habit for complete transformation',
    },
  },
  CONNECTION: {
    LOST: 'Connection lost',
    CHECK: 'Please, check your Internet connection and restart the app',
  },
  NOT_LOADED: {
    MESSAGE: 'This could not be loaded.',
    SCREEN: 'Something went wrong on this screen.',
    TRY_AGAIN: 'Try again',
  },
  HABIT_SELECT: {
    TITLE_HABITS: 'Habits',
    TITLE_ROUTINES: 'Routine',
    TOP: 'Top 10',
    ON_TRACK: '%{count_track} on track',
    YOUR_JOBS: 'Your jobs:',
    VIEW_HABIT: 'View',
    START_HABIT: 'Start',
  },
  HABIT_CUSTOMIZATION: {
    DAY_TIME: {
      AFTERNOON: 'in the afternoon',
      EVENING: 'in the evening',
      MORNING: 'in the morning',
      NIGHT: 'at night',
    },
    DESCRIPTION: "I'll %{action}",
    ROUTINE: 'do my %{name} routine',
    EVERY_DAY: 'every day',
    WEEKDAYS_PREFIX: 'on ',
    WEEKDAYS_SEPARATOR: {
      SHORT: ', ',
      LONG: ' and ',
    },
  },
  WELCOME: {
    TITLE: 'To succeed, you need to work on it:',
    BTN_TITLE: 'Start!',
    BTN_NEXT: 'Continue',
    WORDS: {
      A: 'Joyfully',
      B: 'With determination',
      C: 'Step by step',
      D: 'Mindfully',
      F: 'Using a holistic\napproach',
      J: 'Stress-free',
    },
  },
  WELCOME_V2: {
    TITLE: 'To succeed, you\nneed:',
    BTN_TITLE: 'I’m In!',
    WORDS: {
      A: 'Patience',
      B: 'Self-belief',
      C: 'Tarvo',
      D: 'Joy',
    },
  },
  ONB_MAGIC: {
    TITLE: "We're creating a plan for you",
    SENTENCES: [
      'Preparing a habit-building course',
      'Configuring your Habit Coach',
      'Analyzing research base',
      'Personalizing insights',
    ],
  },
  ONB_MOTIVATION: {
    TITLE: 'How do you identify?',
    MALE: 'Male',
    FEMALE: 'Female',
    OTHER: 'Other',
  },
  ONB_SUPPORT: {
    TITLE: 'We believe in you!',
    DESC: "Together, we'll figure out a way to modify your habits to suit your lifestyle. Let's get to know the new you",
    BUTTON: "Let's Do It!",
  },
  ONB_MODAL_HABIT: {
    MODAL: {
      MENTAL: 'A small habit to care for your mental health',
      PHYSICAL: 'A small habit to care for your physical health',
    },
  },
  ADD_NAME: {
    TITLE: "What's your name?",
    YOUR_NAME: 'Your name',
    PLACEHOLDER: 'Type your name',
    DEFAULT_NAME: 'Rirerov',
  },
  HABIT: {
    TITLE: 'Habit',
  },
  SMALL_STEPS_UNITS: {
    SINGULAR: {
      minute: 'minute',
      hour: 'hour',
      glass: 'glass',
      piece: 'piece',
      step: 'step',
      goal: 'goal',
      task: 'task',
      kind_word: 'kind word',
      mile: 'mile',
      kilometer: 'kilometer',
      kcal: 'kcal',
      pound: 'pound',
      kilogram: 'kilogram',
      page: 'page',
      currency_unit: 'currency unit',
    },
    PLURAL: {
      minute: 'minutes',
      hour: 'hours',
      glass: 'glasses',
      piece: 'pieces',
      step: 'steps',
      goal: 'goals',
      task: 'tasks',
      kind_word: 'kind words',
      mile: 'miles',
      kilometer: 'kilometers',
      kcal: 'kcal',
      pound: 'pounds',
      kilogram: 'kilograms',
      page: 'pages',
      currency_unit: 'currency units',
    },
  },
  SMALL_STEPS_TIME: {
    HOUR: '%{hour}h',
    MIN: '%{min}m',
    HOUR_MIN: '%{hour}h %{min}m',
  },
  TIME_FORMAT_UNITS: {
    SINGULAR: {
      MINUTES: 'minute',
      HOUR: 'hour',
    },
    PLURAL: {
      MINUTES: 'minutes',
      HOUR: 'hours',
    },
  },
  DATE_FMT: {
    EVERY_DAY: 'Every day',
    MONTHS_SHORT: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
    MONTHS: [
      'January',
      'February',
      'March',
      'April',
      'May',
      'June',
      'July',
      'August',
      'September',
      'October',
      'November',
      'December',
    ],
    DAYS: {
      sunday: 'Sunday',
      monday: 'Monday',
      tuesday: 'Tuesday',
      wednesday: 'Wednesday',
      thursday: 'Thursday',
      friday: 'Friday',
      saturday: 'Saturday',
    },
    DAYS_SHORT: {
      sunday: 'S',
      monday: 'M',
      tuesday: 'T',
      wednesday: 'W',
      thursday: 'T',
      friday: 'F',
      saturday: 'S',
    },
    DAYS_SHORT_3: {
      sunday: 'Sun',
      monday: 'Mon',
      tuesday: 'Tue',
      wednesday: 'Wed',
      thursday: 'Thu',
      friday: 'Fri',
      saturday: 'Sat',
    },
    DAY_CYCLE: {
      NIGHT: 'Night',
      MORNING: 'Morning',
      DAY: 'Day',
      EVENING: 'Evening',
    },
    YESTERDAY: 'Yesterday',
    TODAY: 'Today',
    TOMORROW: 'Tomorrow',
    START_OF_WEEK: 0,
    TIME_ARTICLE: 'at',
  },
  MILESTONES: {
    STREAK: '%{streak} Day Streak',
    LIST: ['Explorer', 'Discoverer', 'Voyager', 'Expeditor', 'Conqueror'],
  },
  REFLECTION: {
    TITLE_0: 'Hi, %{name}!',
    TITLE_1: 'What would you like\nto write about?',
    BTN_TITLE: 'Let’s start!',
    MODALS: {
      INSIGHT: {
        CATEGORY: 'Instant Journal',
      },
    },
    REFL_DAY: {
      TITLE: 'My day',
      MESSAGE: 'Daily Reflection',
    },
    REFL_HABIT: {
      MESSAGE: 'Habit Reflection',
    },
    REFL_ROUTINE: {
      MESSAGE: 'Routine Reflection',
    },
    REFL_FEED: {
      HINT: 'Start typing to express your thoughts...',
      NOT_SAVED: 'Your answer was not saved. Please try again.',
    },
    FEED_PREVIEW: {
      TITLE: 'You’re making great progress!',
      TITLE_WITH_NAME: 'You’re making great progress, %{name}!',
      YOUR_JOURNAL: 'Your Journal',
      SEE_ALL: 'See all',
      NEXT_STEP: 'Choose your next step',
    },
    LIST: {
      TITLE: 'Journal',
      ALL: 'All',
      DAILY_REFLECTION: 'Daily reflection',
      INSIGHT_ANSWER: 'Instant Journal',
      DELETED_HABIT: 'Passed',
      NOT_DELETED: 'The entry was not deleted. Please try again.',
      EMPTY: {
        TITLE: "You don't have any reflections yet",
        DESCRIPTION: 'Tap the green button to add one',
      },
    },
    SETTINGS: {
      TITLE: "You're doing great,\n%{name}!",
      SAVE_BTN: 'Save my story',
      NOT_SAVED: 'Your entry was not saved. Please try again.',
      KEPT_BOTH: 'This entry was changed on another device. Both versions are kept.',
      KEPT_AS_NEW: 'This entry had been deleted on another device. Your words are saved as a new one.',
      DAY: {
        DATEPICKER: 'Which day are you writing about?',
        MOOD: 'What mood matches\nyour day?',
        SPHERE: 'What made you feel %{mood}?',
        QUESTION: {
          QUESTION: 'Remind your future self why you feel %{mood} today',
          PLACEHOLDER: 'This day, I had',
        },
        TITLE: {
          QUESTION: 'Great job, %{name}! What is a good title for your notes?',
          PLACEHOLDER: 'Brilliant ideas about my great habit',
        },
      },
      HABIT: {
        DATEPICKER: 'When did you practice your habit?',
        MOOD: 'How did your habit make you feel?',
        MOOD_SKIPPING: 'How do you feel after skipping your habit?',
        QUESTION: {
          QUESTION: 'What made you feel %{mood} while practicing your habit?',
          QUESTION_SKIPPING: 'What made you feel %{mood} about skipping your habit?',
          PLACEHOLDER: 'I felt %{mood} because',
        },
        TITLE: {
          QUESTION: 'Great job, %{name}! What is a good title for your notes?',
          PLACEHOLDER: 'Brilliant ideas about my great habit',
        },
      },
      ROUTINE: {
        DATEPICKER: 'When did you practice your routine?',
        MOOD: 'How did your routine make you feel?',
        MOOD_SKIPPING: 'How do you feel after skipping your routine?',
        QUESTION: {
          QUESTION: 'What made you feel %{mood} while practicing your routine?',
          QUESTION_SKIPPING: 'What made you feel %{mood} about skipping your routine?',
          PLACEHOLDER: 'I felt %{mood} because',
        },
        TITLE: {
          QUESTION: 'Great job, %{name}! What is a good title for your notes?',
          PLACEHOLDER: 'Brilliant ideas about my great routine',
        },
      },
      MOOD_REASON: 'mood background',
      CHANGE_DATE: '%{date}, change the day',
      CLARIFY: 'Add detail',
      IGNORE: 'Ignore',
      WRITE_TITLE: 'Write a title',
      SKIP: 'Skip',
    },
  },
  MOOD: {
    TITLE: 'What mood accompanied your habit?',
    MOOD_0: 'Really\nterrible',
    MOOD_1: 'Somewhat\nbad',
    MOOD_2: 'Completely\nokay',
    MOOD_3: 'Pretty\ngood',
    MOOD_4: 'Super\nawesome',
    MOOD_0_SHORT: 'Terrible',
    MOOD_1_SHORT: 'Bad',
    MOOD_2_SHORT: 'Okay',
    MOOD_3_SHORT: 'Good',
    MOOD_4_SHORT: 'Great',
  },
  SPHERES: {
    SPHERE_ADD: 'Other',
    SPHERE_0: 'Work',
    SPHERE_1: 'Education',
    SPHERE_2: 'Friends',
    SPHERE_3: 'Family',
    SPHERE_4: 'Food',
    SPHERE_5: 'Exercise',
    SPHERE_6: 'Relationship',
    SPHERE_7: 'Traveling',
  },
  INSIGHT: {
    TITLE: 'Discover',
    HABITS: 'Habits',
    STORIES: 'Stories',
    FEATURED: 'Featured',
    ROUTINES: {
      TITLE: 'Routines',
      SEE_ALL: 'See all',
    },
    MESSAGE: {
      TITLE_1: 'New insights are here',
      MESSAGE_1: 'Take a quiet minute and read one',
      TITLE_2: 'You’ve read them all',
      MESSAGE_2: 'Come back soon for new insights',
    },
    NEW_INSIGHT_END: {
      TITLE: 'You’re all caught up!',
      SUBTITLE: 'Come back soon for new insights',
    },
    BTN_TITLE: 'Read Now',
    TIP: 'Tap here to see what you’ve saved',
    TIP_BACK: 'Tap here to go back to all insights',
    STORY_BOOKMARK: 'Insight is saved. View it on the Discover page',
    VIEW: 'View',
    EMPTY_BOOKMARK_TITLE: 'Nothing saved yet',
    EMPTY_BOOKMARK_MESSAGE: 'Tap the bookmark on anything you’d like to keep',
    SUBTITLE_DURATION: '%{minutes} min',
    TYPE: {
      QUIZ: 'Quiz',
      VIDEO: 'Video',
      REFLECTION: 'Instant Journal',
      ARTICLE: 'Article',
      PODCAST: 'Podcast',
    },
  },
  ARTICLE: {
    INFOGRAPHIC: {
      TEXT: 'Infographic',
    },
  },
  STORIES: {
    BTN_ARTICLE: 'Read on',
    BTN_REFLECTION_QUESTION: 'Fill In Journal',
    RATE_TITLE: 'How do you like this story?',
    RATE_FINISH_TITLE: 'Thank you for your rating!',
    RATE_AGAIN: 'Rate again',
    RATE_DONE: 'Done',
    BTN_VIDEO: 'Watch full video',
    BTN_VIDEO_CONTINUE: 'Continue watching',
    LEFT_TIME: '%{time} left',
  },
  PODCAST: {
    RESTART: 'Restart session',
  },
  ONBOARDING: {
    NOT_STARTED: 'We could not get you started. Please try again.',
    SPLASH: {
      MESSAGE_1: 'Upgrade your lifestyle by building',
      MESSAGE_2: 'healthy habits',
      MESSAGE_3: 'with your\npocket coach',
      BTN_TITLE: 'Get Started!',
    },
    PROGRAM: {
      TITLE: "You're on your way to\nimprove:",
      BUTTON: 'Get My Plan',
      PROGRAM_LIST_TITLE: 'To achieve it, you will...',
      PROGRAM_LIST: ['Explore the Course', 'Get Guidance', 'Use the Expertise', 'Browse 500+ Insights'],
    },
    SIGN_UP: {
      TITLE: 'Tarvo app is your next step on a life-changing path',
      SUB_TITLE: 'Log in to track your striking progress',
      TERMS_AND_POLICY: {
        TITLE: 'By continuing, you agree to our',
        TERMS: 'Terms of Use',
        AND: ' and ',
        POLICY: 'Privacy Policy',
      },
      SOCIAL: {
        APPLE: 'Continue with Apple',
        GOOGLE: 'Continue with Google',
        FB: 'Continue with Facebook',
        EMAIL: 'Continue with email',
      },
    },
    HABIT_CATEGORIES: {
      SLEEP: 'Sleep',
      MENTAL: 'Mental health',
      PRODUCTIVITY: 'Productivity',
      STRESS: 'Stress resilience',
      PHYSICAL: 'Physical health',
    },
    NOTIFICATION: {
      TITLE: 'Determination is key',
      DESC: 'Tarvo users who receive our notifications are more likely to stick with new habits. Would you like to succeed in building effective habits?',
      BUTTON: 'Yes, I Want to Succeed',
      SUBTEXT: 'No, I’ll do this on my own',
      MODAL: {
        TITLE: 'Hey, %{name}!',
        TITLE_WITHOUT_NAME: 'Hey!',
        DESC: 'You can still change your mind. Studies show that users who set reminders get 88% more value from their plan',
        BUTTON: 'OK, Remind Me',
        SUBTEXT: 'No, thanks',
      },
    },
    END_MESSAGE: {
      TITLE: 'You are all set to start developing new habits',
      SUBTITLE: 'Let the journey begin!',
    },
    ENJOY: {
      TITLE: 'Enjoy every small step',
      SUBTITLE: 'You set the pace, and we’ll be there to help',
      BUTTON: 'Continue',
    },
    YOUR_HABIT: {
      TITLE: 'Your first habit to improve your %{category} health',
      SUBTITLE: 'Start small and grow from there',
      SUBTITLE_B: 'One small step a day is enough to begin',
      DESC: 'Try it for a few days and see how it feels. You can always pick another one',
      BUTTON: 'Start This Habit',
      SUB_BUTTON: 'Pick another one',
      FACT_MENTAL: 'A few slow, deep breaths can help you feel calmer',
      FACT_PHYSICAL: 'Walking, dancing and climbing stairs all count as physical activity',
      COMMENTS_MENTAL: {
        A: {
          TITLE: '«Notice one good thing today. Tomorrow, look for the next one»',
          SUBTITLE: 'Tarvo',
        },
        B: {
          TITLE: '«A quiet minute is still a minute for yourself»',
          SUBTITLE: 'Tarvo',
        },
        C: {
          TITLE: '«Write the worry down. It can wait on paper while you rest»',
          SUBTITLE: 'Tarvo',
        },
        D: {
          TITLE: '«You don’t have to feel calm to take one slow breath»',
          SUBTITLE: 'Tarvo',
        },
      },
      COMMENTS_PHYSICAL: {
        A: {
          TITLE: '«Put your shoes by the door tonight. Tomorrow’s walk starts there»',
          SUBTITLE: 'Tarvo',
        },
        B: {
          TITLE: '«A short walk counts. So does a shorter one»',
          SUBTITLE: 'Tarvo',
        },
        C: {
          TITLE: '«Missed a day? Today is a good day to go on»',
          SUBTITLE: 'Tarvo',
        },
        D: {
          TITLE: '«Stretch while the kettle boils. Small gaps suit small habits»',
          SUBTITLE: 'Tarvo',
        },
      },
    },
    GOALS: {
      ENERGY_LEVELS: {
        TITLE: 'Energy levels',
        ICON: '⚡',
      },
      PHYSICAL_STRENGTH: {
        TITLE: 'Physical strength',
        ICON: '💪',
      },
      ENDURANCE: {
        TITLE: 'Endurance',
        ICON: '👟',
      },
      WEIGHT: {
        TITLE: 'Weight',
        ICON: '⚖️',
      },
      FLEXIBILITY: {
        TITLE: 'Flexibility',
        ICON: '👕',
      },
      IMMUNITY: {
        TITLE: 'Immunity',
        ICON: '💊️',
      },
      FOCUS: {
        TITLE: 'Focus',
        ICON: '🎯',
      },
      CALM: {
        TITLE: 'Calm',
        ICON: '✨',
      },
      PRODUCTIVITY: {
        TITLE: 'Productivity',
        ICON: '🚀',
      },
      STRESS_RESILIENCE: {
        TITLE: 'Stress resilience',
        ICON: '☀️',
      },
      SLEEP: {
        TITLE: 'Sleep',
        ICON: '💚',
      },
      SELF_ESTEEM: {
        TITLE: 'Self-esteem',
        ICON: '🙏',
      },
    },
    YES: 'Yes',
    NO: 'No',
    MOTIVATIONS: {
      INSIGHTFUL_CONTENT: 'Insightful content',
      EXPERTS_ADVICE: "Experts' advice",
      SUCCESS_STORIES: 'Success stories',
      CHALLENGES: 'Challenges',
      VISIBLE_PROGRESS: 'Visible progress',
    },
    TITLES: {
      HABIT_CATEGORIES: "I'd like to better my...",
      GOALS: 'What would you like to improve at the moment?',
      MOTIVATIONS: 'What could help you keep your spirit up?',
      LOADING: 'Getting your plan ready...',
      YEARS: 'What year were you born?',
    },
    LANDING: {
      TITLE: 'Your Habit Plan is Ready!',
      TITLE_WITH_NAME: '%{user_name}, Your Habit Plan is Ready!',
      SUBTITLE: 'Let’s Pick a Habit To Make the\nFirst Step to Your Dream Life',
      COMMENTS: {
        TITLE: 'Here Are a Few Stories From Tarvo\nUsers:',
      },
      PLAN: {
        TITLE_PHYSICAL: 'Build Physical Health Habits',
        TITLE_MENTAL: 'Build Mental Health Habits',
        SUBTEXT: 'This chart is not a customized illustration',
        BOOST_TITLE_PHYSICAL: 'Physical Boost Plan',
        BOOST_TITLE_MENTAL: 'Mental Boost Plan',
        BOOST_LIST: [
          'Personal Course',
          '500+ Insights',
          'Habit Coach',
          'Research Base',
          'Reflection Journal',
          'Progress Tracking',
        ],
      },
      DESCRIPTION_PLAN: {
        TITLE: 'How It Works',
        SUBTITLE: "With a Personalized Plan to Achieve the Goal, You'll...",
      },
      DESCRIPTION_LIST: {
        AND: ' and ',
        CONSISTENTLY: {
          TEXT: {
            A: 'Increase your attentional control, stay focused, and be present with advanced ',
            B_HIGHLIGHTED: 'habit tracking tools',
            C: ' and ',
            D_HIGHLIGHTED: 'personalized reminders',
          },
          TITLE: 'Build new routines',
          SUBTITLE: 'consistently',
        },
        WISELY: {
          TEXT: {
            A: 'Discover concepts and practices that deepen the understanding of the mind-body connection with an ',
            B_HIGHLIGHTED: 'all-in habit coach',
            C: ' and ',
            D_HIGHLIGHTED: 'guidance',
          },
          TITLE: 'Build new routines',
          SUBTITLE: 'wisely',
        },
        MINDFULLY: {
          TEXT: {
            A: 'Root the benefits of regular journaling into your daily life with a ',
            B_HIGHLIGHTED: 'journaling tool',
            C: ' and ',
            D_HIGHLIGHTED: 'interactive reflection prompts',
          },
          TITLE: 'Build new routines',
          SUBTITLE: 'mindfully',
        },
      },
      STATISTICS: {
        TITLE: 'Tarvo Users Who Follow the Plan for\na Month or More:',
        SUBTITLE: '*according to a survey of Tarvo users',
        MENTAL: {
          A: 'Improved\ndaily\nroutines',
          B: 'Reached\noverall mental boost',
          C: 'Became\nmore\nmindful',
        },
        PHYSICAL: {
          A: 'Improved\nnutrition',
          B: 'Reached\noverall physical boost',
          C: 'Became\nmore active',
        },
      },
    },
    QUESTION: {
      FIRST: 'How active is your lifestyle?',
      SECOND: 'How often do you get nervous?',
      THIRD: 'How often do you find it hard to fall asleep?',
      FOURTH: 'How often does your mind dwell on the past or the future?',
      FIFTH: 'How do you take change?',
      SIXTH: 'How much time are you ready to give to your habits?',
    },
    ANSWERS: {
      FIRST: {
        GOOD: 'I’m on the move every day',
        NORMAL: 'I move now and then',
        BAD: 'I sit most of the day',
      },
      SECOND: {
        GOOD: 'Hardly ever',
        NORMAL: 'Sometimes',
        BAD: 'Very often',
      },
      THIRD: {
        GOOD: 'Hardly ever',
        NORMAL: 'Some nights',
        BAD: 'Most nights',
      },
      FOURTH: {
        GOOD: 'Rarely, I enjoy the moment',
        NORMAL: 'From time to time',
        BAD: 'Almost all the time',
      },
      FIFTH: {
        GOOD: 'I welcome it',
        NORMAL: 'I need time to get used to it',
        BAD: 'I find it hard',
      },
      SIXTH: {
        GOOD: 'More than 20 minutes a day',
        NORMAL: '10 to 20 minutes a day',
        BAD: 'Less than 10 minutes a day',
      },
    },
    QUESTION_CATEGORY: {
      MENTAL_TITLE: 'How would you describe your mental health?',
      PHYSICAL_TITLE: 'How would you describe your physical health?',
      ANSWERS: {
        A: 'Great',
        B: 'Fine',
        C: 'OK',
        D: 'Not great',
      },
      SUBTITLES: {
        A: 'I feel perfect',
        B: 'But could still improve',
        C: 'I need to change a few key aspects',
        D: 'I need a complete transformation',
      },
    },
    CUSTOM_HABIT: {
      TITLE: 'The habits our most determined users start with',
      MESSAGE: 'You can always pick another habit later',
    },
  },
  JOIN: {
    TITLE: 'Join Tarvo Community',
    FACEBOOK: {
      TITLE: 'Join us on Facebook',
      TITLE_SMALL: 'Facebook',
      SUBTITLE: 'Share your progress and cheer others on',
    },
    INSTAGRAM: {
      TITLE: 'Follow us on Instagram',
      TITLE_SMALL: 'Instagram',
      SUBTITLE: 'Little ideas for your good habits',
    },
  },
  COACH: {
    BANNER: { NEW: 'A story for you', WATCHED: 'Watch it again' },
    SUBTITLE: 'Coach · %{module_name} · %{chapters_completed}/%{chapters_counted}',
    SKIP: 'Skip',
    CONTINUE: 'Continue',
    DEFAULT: 'Make your habit stick',
    BTN_TITLES: ['Go!', 'Start', 'I’m Ready!'],
    MESSAGES: {
      REWARD: {
        TITLE: '%{user_name}, you’ve done your habit!',
        TITLE_WITHOUT_NAME: 'You’ve done your habit!',
        MESSAGE: 'Reward yourself with %{reward}!',
        BTN: 'I got it!',
      },
      HABIT_HOOK: {
        BTN: 'I got it!',
      },
      REFLECTION: {
        TITLE: '%{user_name}, your thoughts matter!',
        TITLE_WITHOUT_NAME: 'Your thoughts matter!',
        MESSAGE: 'Don’t forget to reflect on your habit!',
        BTN: 'Start',
      },
      INTENTION: {
        TITLE: '%{user_name}, do you remember your intention?',
        TITLE_WITHOUT_NAME: 'Do you remember your intention?',
        MESSAGE: 'I’m going to %{habit_name} today at %{habit_time} %{habit_place}',
        BTN: 'Sure!',
      },
    },
    TUTORIAL: {
      LONG_TAP: {
        TITLE: 'Long tap = quick progress tracking!',
        MESSAGE: 'Use a long tap to mark your habit or routine complete!',
      },
      SWITCH_MODE: {
        TITLE: 'View Modes',
        MESSAGE: 'You can change the way your activities are shown here',
        BTN: 'Ok',
      },
      JOURNAL: {
        TITLE: 'Your Journal',
        MESSAGE: 'Tap here to create your journal',
      },
      CHECK_PROGRESS: {
        TITLE: 'Check your progress and mood',
        MESSAGE: 'Look through your achievements and write down what do you feel in your Journal',
      },
      VOYAGE_MAP: {
        TITLE: 'Look through your Journey',
        MESSAGE: "Here you can see how much progress you've made",
        BTN: 'Ok',
      },
      TRACK_PROGRESS: {
        TITLE: 'Track your progress',
        MESSAGE: "Today you've completed the %{module_number} module. You can revisit all the exercises here",
        BTN: 'Got It',
      },
      NEXT_MODULE: {
        TITLE: "Here's what's next, %{user_name}!",
        TITLE_WITHOUT_NAME: "Here's what's next!",
        MESSAGE: 'Are you going to keep improving tomorrow?',
        BTN: 'Yes!',
      },
      TRACK_HABIT: {
        TITLE: 'Track your good deeds',
        MESSAGE: 'Tap here and mark your habit or routine complete',
      },
      COMPLETE_HABIT: {
        TITLE: 'Click here to complete your habit or routine',
        MESSAGE: 'Celebrate your impressive growth!',
      },
    },
  },
  TODAY: {
    MILESTONES_TUTORIAL: {
      STEP: 'Step %{step} out of 3',
      BTN: 'Ok',
      STEPS: {
        1: {
          TITLE: 'Small wins keep you motivated',
          MESSAGE:
            'We split your route into actionable steps or milestones. So you can track your growth and enjoy every achievement on the way to an upgraded lifestyle',
        },
        2: {
          TITLE: 'Your efforts deserve appreciation',
          MESSAGE:
            'For your convenience, each milestone corresponds to a habit streak. Together we will celebrate your victories to motivate you for your future achievements!',
        },
        3: {
          TITLE: 'Your progress matters',
          MESSAGE: 'Check your milestones here and on the habit statistics dashboard',
        },
      },
    },
    COACH_TUTORIALS: {
      STEP: 'Step %{cur_step} out of %{count_steps}',
      BTN: 'Ok',
      STEPS: {
        1: {
          TITLE: 'Your personal coach',
          MESSAGE: 'Look here for valuable tips to set your habit up',
        },
        2: {
          TITLE: 'Inspiring content',
          MESSAGE: 'Open it to find powerful motivation',
        },
        3: {
          TITLE: 'Most helpful content',
          MESSAGE: 'Check out these insights to stay on course longer',
        },
      },
    },
    TOOLTIP_REFLECTION: 'Tap here to write down how your day went',
    ADD: 'Add',
    TRACK_HABIT_MODAL: {
      TODAY: 'Today',
      ADD_REMINDER: 'Add reminder',
      DONE: ' done',
      TRIGGER: 'Trigger',
      HABIT_HOOK: 'Habit-hook',
      HABIT: {
        TAKE_BREAK: 'Take a break from your habit',
      },
      ROUTINE: {
        TAKE_BREAK: 'Take a break from your routine',
      },
      JOBS_TO_DO: 'Jobs to do',
      REWARD: {
        TITLE: 'You’ve done it!',
        TEXT: 'Congratulations on this small but important victory. A good beginning makes a good ending',
        BTN: 'Let’s go!',
      },
    },
    REFLECTION_BADGE: {
      TITLE_DAY: 'Reflect on your day',
      TITLE_HABIT: 'Reflect on your habit',
      TITLE_ROUTINE: 'Reflect on your routine',
      BTN_TITLE: 'Journal',
    },
    ADD_CARD: {
      ADD: 'Add New',
      START: 'Tap to start',
    },
    /** What a screen reader says of a card. */
    CARD_LABEL: {
      DONE: '%{name}, done',
      PARTLY_DONE: '%{name}, %{done} of %{total} done',
      OPEN: '%{name}, not done yet',
      RESTING: '%{name}, not planned for this day',
    },
    HABIT_CARD: {
      DONE: '%{count}/%{all} done',
      TRACK: 'Track habit',
      UNACTIVE: {
        BEFORE: 'On this day, you took a break from your new habit.',
        SAME: 'Take a break today! Make sure to come back on %{dayWeek}, %{date}',
        AFTER: 'On this day, you will take a break from your new habit.',
      },
    },
    ROUTINE_CARD: {
      DONE: '%{count}/%{all} done',
      TRACK: 'Track routine',
      UNACTIVE: {
        BEFORE: 'On this day, you took a break from your new routine.',
        SAME: 'Take a break today! Make sure to come back on %{dayWeek}, %{date}',
        AFTER: 'On this day, you will take a break from your new routine.',
      },
    },
    COURSE_SECTION: {
      COACH: 'Coach・ %{title}',
      FINISHED: {
        MODULE: {
          TITLE: 'Module %{number} complete!',
          TITLE_2: 'Module %{number} available tomorrow!',
          MESSAGE: 'Great work! Keep practicing your habit',
        },
        COURSE: {
          TITLE: 'Course complete!',
          MESSAGE: 'You’ve come a long way. Keep your habit going!',
        },
      },
    },
    COMMUNITY_CARD: {
      TITLE: 'Join our community',
    },
    DISCOVER_SECTION: {
      TITLE: 'For You',
    },
    REFLECTION_CARD: {
      TITLE: 'How was your day?',
      DESCRIPTION: 'Take a moment to write it down in your journal',
    },
  },
  SHARE: {
    APP: ['Join me in Tarvo and let’s build good habits together! 🌱'],
    ROUTINE: [
      'Want to try this routine with me in Tarvo? 💪',
      'Look at this routine in Tarvo. Shall we start together? 🌱',
      'Here’s a routine from Tarvo for you ✨',
    ],
    STORY: ['Here’s a story from Tarvo for you 💛'],
    QUOTE: [
      'Here’s a thought for your day, from Tarvo ✨',
      'A few good words for you, from Tarvo 💛',
      'I found this quote in Tarvo. What do you think of it? 🙂',
    ],
    ARTICLE: ['I found this article in Tarvo. Have a read! 📖'],
    PODCAST: ['I found this podcast in Tarvo. Have a listen! 🎧'],
    INFOGRAPHIC: ['A good idea in one picture, from Tarvo 💡'],
    VIDEO: ['I found this video in Tarvo. Have a look! 🎬'],
    BONUSES: ['Here’s my bonus from the Tarvo course. Come and get yours! 🎁'],
    END_QUIZ: ['Here’s my quiz result in Tarvo. What’s yours? 🎯'],
    START_QUIZ: ['I found this quiz in Tarvo. Will you take it too? 🤔'],
    REFLECTION_QUESTION: ['Here’s a question from Tarvo to think about. What’s your answer? 💭'],
    HABIT_STATISTICS: ['I’m building good habits with the Tarvo app. Join me!'],
    HABIT_STATISTIC: [''],
    // Where the system cannot share.
    COPIED: 'Copied. Paste it wherever you like.',
  },
  AUTH: {
    BUTTONS: {
      REQUEST_CODE: 'Request Code',
      SAVE: 'Save',
      CONFIRM: 'Confirm Code',
      SEND_AGAIN: 'Send code again',
      SIGN_IN: 'Sign In',
      SIGN_UP: 'Sign Up',
      FORGOT_PASSWORD: 'Forgot your password?',
    },
    PLACEHOLDERS: {
      ADD_PASSWORD: 'New password (min 8 symbols)',
      WHATS_MAIL: "What's your email?",
      PASSWORD: 'Password',
      CONFIRM_PASSWORD: 'Confirm Password',
      EMAIL: 'Email',
    },
    HINTS: {
      PASSWORD: 'At least %{number} characters',
    },
    TITLES: {
      NEW_PASSWORD: 'New password',
      VERIFY_CODE: 'Verify Code',
      RESET_PASSWORD: 'Reset Password',
      SIGN_IN: 'Sign in',
      SIGN_UP: 'Sign up',
    },
    SUB_TITLES: {
      RESET_PASSWORD: 'Enter your email address to receive code for resetting your password',
    },
    VALIDATION_ERRORS: {
      PASSWORD: {
        NOT_MATCHING: 'Passwords are not matching',
      },
    },
    HEADER: {
      LOGIN: 'Log In',
      SIGN_UP: 'Sign up',
    },
  },
  SIGN_TERMS: {
    BY_SIGN_TEXT: 'By signing in, you are agreeing to our',
    LINKS: {
      TERMS: 'Terms of Use',
      PRIVACY: 'Privacy Policy',
      AND: ' and ',
    },
  },
  SETTINGS: {
    TITLE: 'Settings',
    RATE_US: 'Rate us',
    TERMS: 'Terms',
    POLICY: 'Privacy Policy',
    HELP: 'Help & Support',
    NOTIFICATIONS: 'Notifications',
    SIGN_UP: 'Sign Up',
    SIGN_OUT: 'Sign Out',
    SIGN_IN: 'Sign In',
    LOGIN: 'Log in',
    DELETE_ACCOUNT: 'Delete account',
    HAVE_ACCOUNT: 'Have an account?',
    SOUNDS: 'Sounds',
    VIBRATION: 'Vibration',
  },
  PROFILE: {
    TITLE: 'Profile',
    PROFILE_CARD: {
      ACTIVE_DAYS: 'active\ndays',
      ACTIVE_DAYS_ONE: 'active\nday',
      ACTIVE_HABITS: 'active\nhabits',
      ACTIVE_HABITS_ONE: 'active\nhabit',
      REFLECTIONS: 'journal\nentries',
      REFLECTIONS_ONE: 'journal\nentry',
    },
    BANNER: {
      JOURNAL: {
        TITLE: 'My Journal',
        SUBTITLE: '%{number} done',
      },
      INVITE: {
        TITLE: 'Invite Friends',
        SUBTITLE: 'Set and reach new goals together!',
      },
    },
  },
  EDIT_NAME: {
    TITLE: 'Edit name',
  },
  RATE_US: {
    TITLE: 'Are you enjoying the app?',
    BTN_TITLE: 'Done',
  },
  NOTIFICATIONS: {
    BACK_TO_COURSE: 'Back to course',
    TITLE: 'Notifications',
    DONE: 'Done',
    EDIT: 'Edit',
    HABIT_REMINDERS: 'Habit reminders',
    OTHER_REMINDERS: 'Other reminders',
    PRACTICE: 'Practice',
    REFLECTION: 'Reflection',
    DAILY_REFLECTION: 'Daily reflection',
    NEW_INSIGHT: 'New Insights',
    NEW_INSIGHT_TITLE: 'Notifications about new Insights',
    ALLOW_EXACT_TIMES: 'Do reminders come late? Allow exact times',
    WHILE_PAGE_IS_OPEN: 'Reminders come while this page is open.',
    ACTION_BUTTONS: {
      MARK_COMPLETE: 'Mark Complete',
    },
  },
  ADD_HABIT_NAME: {
    TITLE: 'What habit would you like to start with?',
    PLACEHOLDER: 'drink water',
    PREFIX: 'I will',
  },
  NOTIFICATIONS_TEXTS: {
    HABIT_REMIND: {
      TITLES: [
        'Small steps every day',
        'You’re awesome! 😎',
        'It’s time to %{habit} ⏰',
        'Trust in yourself 🙏',
        'Good things are coming ✨',
        'There is no win too small... 🎯',
        'Say ‘Yes’ more often 🙏',
        'Fake it till you make it!',
        'Losing motivation? 🙃',
        'Don’t forget to %{habit} ✨',
      ],
      TITLES_WITH_NAME: [
        '%{user_name}, small steps every day',
        '%{user_name}, you’re awesome! 😎',
        '%{user_name}, it’s time to %{habit} ⏰',
        '%{user_name}, trust in yourself 🙏',
        '%{user_name}, good things are coming ✨',
        'There is no win too small... 🎯',
        '%{user_name}, say ‘Yes’ more often 🙏',
        '%{user_name}, fake it till you make it!',
        'Losing motivation? 🙃',
        '%{user_name}, don’t forget to %{habit} ✨',
      ],
      DESCRIPTIONS: [
        '👉 The next action is to %{habit}',
        'Use your power to build strong habits — %{habit} to succeed!',
        'Big wins have small beginnings',
        'You’ll sometimes fail and it’s normal. Keep moving — %{habit} today',
        '%{habit} to support your progress',
        '%{habit} to get to your desired goal',
        'Say ‘Yes’ to your habit — %{habit}. Do one thing!',
        '%{habit} today to make it stick. 40% of your daily behaviors = habits',
        'Remember why you %{habit}. One step closer to your desired results!',
        'Drop by drop is the water pot filled',
      ],
    },
    ROUTINE_REMIND: {
      TITLES: ['%{habit}'],
      DESCRIPTIONS: [
        "Routine calls! Complete today's mission😎",
        'Say "Yes" to your routine 😍',
        'Make the difference. Complete a routine',
        "It's time for self-improvement actions",
        'Take another step to your desired goal',
        'Good deeds make your day better',
        'We are what we repeatedly do 🌻',
        'Consistency makes magic happen✨',
        'Success is found in your daily routine',
        'Keep working on your lifestyle!',
        'Little drops make the mighty ocean 🌊',
        'Daily actions are a game-changer!',
        'Complete the routine to keep progressing',
        'Routine is what keeps you going',
        'Make today even more productive!',
        'Routine makes the change real',
        'Character is a composite of daily actions',
      ],
    },
    COURSE_DELAY: {
      TITLES: [
        'Maximize your chances!🏆',
        'Expert info only👩‍⚕️',
        'To new habits and beyond🚀',
        'Build habits like a pro😎',
        'You missed something🎁',
      ],
      DESCRIPTIONS: [
        'Make your habit stick step by step📈',
        'Habit-building life hacks — only in Tarvo’s Course📖',
        'Start Tarvo Course and reach new heights!',
        'All the ins and outs — in Tarvo Course🔍',
        'Tarvo has a whole lot to offer. Jump in!👉👉👉',
      ],
    },
    BACK_TO_COURSE: {
      TITLES: [
        'Visit your Habit Course now👉',
        'Uncover your habits!🤯',
        'Time to learn🤔',
        'Keep going strong🔥',
        'Wanna be more efficient?',
      ],
      DESCRIPTIONS: [
        'And take another step to transformation💪',
        'Find out how habits really form in your brain with Tarvo Course!',
        'The secrets of your habits are in Tarvo Course🙈',
        'Another Course session is waiting for you⏰',
        'Find out how in Tarvo’s Course!',
      ],
    },
    NEW_INSIGHT: {
      TITLES: [
        'New Insights available📬',
        'Check the updates🔔',
        'Did you know❗❓',
        'Fresh Insights are here!',
        'You’re doing great! 💪',
      ],
      DESCRIPTIONS: [
        'Read them all and %{habit} with pleasure!',
        'New Insights about your habits and lifestyle are here!🤓',
        'There’s more to your habits than just repeating them! Jump to Insights 👉',
        '%{habit} like a pro next time',
        'Enjoy new Insights for even more self-improvement 🚴‍♂️',
      ],
    },
    HABIT_REFLECTION: {
      TITLES: [
        'Time to reflect ⏰',
        'How does it make you feel❓',
        'Tarvo Journal is waiting!',
        '%{habit} like a pro! 😎',
        'Wanna form your habit faster? 🧐',
      ],
      DESCRIPTIONS: [
        'Note your feelings to %{habit} mindfully ✍',
        'Leave a note for yourself and %{habit} more motivated! 💪',
        'Strengthen your habit with powerful mental insights',
        'Tarvo Journal will help you with that!',
        'Note how you feel when you %{habit} 🧘‍♀️',
      ],
    },
    ROUTINE_REFLECTION: {
      TITLES: [
        'Time to reflect ⏰',
        'How does it make you feel❓',
        'Tarvo Journal is waiting!',
        'Make %{habit} a part of your life! 😎',
        'Wanna stick to your routine? 🧐',
      ],
      DESCRIPTIONS: [
        'Note your feelings about getting %{habit} ✍️',
        'Leave a note for yourself and get %{habit} faster!',
        'Strengthen your routine with powerful mental insights',
        'Tarvo Journal will help you with that!',
        'Note your feelings while getting %{habit} 🧘‍♀️',
      ],
    },
    DAILY_REFLECTION: {
      TITLES: [
        'Time to reflect ⏰',
        'Mindfulness is the key 🧘‍♀️',
        'Ready to reflect?',
        'Go an extra mile 💪',
        'Great progress on your habit 👍',
      ],
      DESCRIPTIONS: [
        'Take a few minutes to jot down how you feel 👉',
        'Keep your Habit Journal every day in Tarvo ✍',
        'Take a look back at your day with Tarvo!',
        'The next step to your new habit is Daily Reflection 📖',
        'This reflection will make you even more efficient! 😎',
      ],
    },
    HABIT_HOOK: {
      TITLES: ['Complete the habit-hook:'],
      TITLES_WITH_NAME: ['%{user_name}, complete the habit-hook:'],
      DESCRIPTIONS: ['%{habit} after %{habit_hook}'],
    },
  },
  PLACES: {
    IN_THE_LIVING_ROOM: '🛋 in the living room',
    IN_THE_KITCHEN: '🥣 in the kitchen',
    IN_THE_BATHROOM: '🛁 in the bathroom',
    ON_THE_BALCONY: '☀️ on the balcony',
    IN_THE_BEDROOM: '🛏 in the bedroom',
    AT_THE_GYM: '🏋️‍♂️ at the gym',
    OUTDOORS: '🌿 outdoors',
    AT_HOME: '🏠 at home',
    AT_WORK: '💻 at work',
    AT_THE_PARK: '🏞 at the park',
    IN_THE_CAR: '🚘 in the car',
    ON_PUBLIC_TRANSPORTATION: '🚌 on public transportation',
    WHEREVER_I_AM: '🧭 wherever I am',
  },
  HOOKS: {
    WAKING_UP: '🌞 waking up',
    SHOWERING: '🚿 showering',
    EXERCISE: '🤽‍♀️ exercise',
    BREAKFAST: '🍳 breakfast',
    LUNCH: '🍽 lunch',
    DINNER: '🍝 dinner',
    COFFEE: '☕️ coffee',
    GOING_TO_BED: '🛌 going to bed',
    WALKING: '🚶‍♂️ walking',
    NAPPING: '😴 napping',
    BRUSHING_TEETH: '🦷 brushing teeth',
    TAKING_MEDICINE: '💊 taking medicine',
  },
  REWARDS: {
    A_CUP_OF_DELICIOUS_TEA: '☕️ a cup of delicious tea',
    A_GLASS_OF_JUICE: '🧉 a glass of juice',
    A_GLASS_OF_SMOOTHIE: '🍹 a glass of smoothie',
    A_FRUIT: '🥝 a fruit',
    A_PROTEIN_BAR: '🍫 a protein bar',
    LISTENING_TO_A_SONG: '🎧 listening to a song',
    A_TV_SHOW_EPISODE: '🎞 a TV show episode',
    '30_MINUTES_OF_GAMING': '🎮 30 minutes of gaming',
    DANCING: '🕺 dancing',
  },
  ADD_ICON_SCREEN: {
    TITLE: 'Which icon would you like?',
  },
  MODALS: {
    CONTACT_US_THANK_YOU: {
      TITLE: 'Thank you!',
      MESSAGE: "Your message has been sent. We'll be in touch with you shortly",
      BTN: 'Got It',
    },
    SKIP_HABIT_REMINDER: {
      TITLE: 'Hey, %{user_name}',
      TITLE_WITHOUT_NAME: 'Hey',
      TEXT: 'You can still change your mind. Studies show that users who set reminders are 88% more likely to stick to their plan.',
      WORRY_BOLD: 'Don’t worry: ',
      WORRY: "Tarvo's reminders won't get in the way. They're useful!",
      SUCCESS: 'OK, Remind Me',
      REJECT: 'No, thanks',
    },
    DELETE_HABIT_TIMES: {
      TITLE: 'Delete %{count} reminders to keep the desired frequency',
      TITLE_ONE: 'Delete 1 reminder to keep the desired frequency',
      TITLE_DONE: 'Your reminders now match the desired frequency',
      SAVE: 'Save',
    },
    DELETE_ACCOUNT: {
      TITLE: 'Delete Account',
      ATTENTION_TEXT: 'THIS ACTION CANNOT BE UNDONE.',
      TEXT_1: 'This will permanently delete your account and all of its data.',
      PLEASE: 'Please type',
      CONFIRM: 'to confirm',
      PLACEHOLDER: 'Write here',
      BUTTONS: {
        DELETE: 'Delete',
        CANCEL: 'Cancel',
      },
    },
    WEB_ACCOUNT: {
      TITLE: 'Open another account?',
      MESSAGE: 'This signs you out here. What you have done without signing up will be lost.',
      OK: 'Open',
      CANCEL: 'Cancel',
    },
    EXIT: {
      TITLE: 'Are you sure?',
      MESSAGE: 'If you leave now, the information will not be saved',
      OK: 'Yes',
      CANCEL: 'Cancel',
    },
    EXIT_COURSE: {
      TITLE: 'This form won’t be saved',
      MESSAGE: 'You can come back any time and fill it in from scratch',
      BTN_CONFIRM: 'Close',
      BTN_CANCEL: 'Stay',
    },
    TIME_RATIONALE: {
      BTN: 'Got It',
      DESCRIPTION: 'Once you set a time, I can remind you about your practice. You can change it whenever you like',
      TITLE: 'Why choose a time?',
    },
    FREQUENCY_PICKER: {
      SAVE: 'Save',
      TITLE: 'How many times a day?',
    },
    DATE_PICKER: {
      SAVE: 'Save',
      TITLE: 'Choose a day',
    },
    TIME_PICKER: {
      SAVE: 'Save',
      TITLE: 'Choose a time',
    },
    REFLECTION_INFO: {
      ACTION_SHEET: {
        TITLE: 'My thoughts %{date}',
        EDIT: 'Edit',
        DELETE: 'Delete',
        CANCEL: 'Cancel',
      },
    },
    UNFINISHED_ENTRY: {
      TITLE: 'Go on writing?',
      MESSAGE: 'Your last words here were not saved yet',
      START_ANEW: 'Start anew',
      GO_ON: 'Go on',
    },
    ADD_SPHERE: {
      TITLE: 'Other',
      PLACEHOLDER: 'Add your activity',
    },
    WRITE_OTHER_SELECTOR: {
      TITLE: 'Other',
      PLACEHOLDER: 'Type your idea',
    },
    SKIPPED_HABIT: {
      TITLE: 'Ooops!',
      MESSAGE: 'I noticed that you skipped your habit on %{date}. Is that so?',
      BTN_YES: 'Yes',
      BTN_YES_MESSAGE: 'I skipped it',
      BTN_NO: 'No',
      BTN_NO_MESSAGE: 'I just forgot to log it',
    },
    ADD_INTENTION: {
      TITLE: 'Set your intention',
      MESSAGE: 'Choose the days, the time, and the place for your habit',
    },
    COURSE_DONE: {
      TITLE: 'Congratulations! You’ve completed the basic part of the course',
      SUBTITLE:
        'You can still practice with Tarvo!\nFor your new habit to settle, we recommend completing all the routines for at least 21 days',
      BTN_TITLE: 'OK, got it!',
    },
    NOTIFICATION_PERMISSIONS: {
      TITLE: 'Timely reminders are what makes you follow your habit!',
      STEP_1: 'Open your phone’s Settings by tapping the button below',
      STEP_2:
        'In the Settings, tap “Notifications”, select “Allow Notification“, and tap on at least one of these items in the ‘Alerts’ block',
      STEP_2_ANDROID: 'In the Settings, tap “Notifications” and allow all notifications of Tarvo',
      STEP_3: 'Come back to Tarvo and enjoy staying productive!',
      BTN_TITLE: 'Open phone settings',
      CANCEL: 'No, thanks',
    },
    FEEDBACK: {
      TITLE: 'Help us improve',
      MESSAGE: 'Please take a quick survey so we can make Tarvo perfect for you',
      BTN_TITLE: 'Start Now!',
      DECLINE_PHRASE: 'Maybe later',
    },
    DELETE_HABIT: {
      TITLE: 'Are you sure?',
      HABIT: {
        MESSAGE_1: 'Deleting your habit will erase your streak, course progress, and task history associated with it.',
        MESSAGE_2: {
          PART_1: 'You’ll still be able to view all ',
          PART_2: 'your Habit Reflections in the Passed ',
          PART_3: 'section of your Journal.',
        },
        ACCEPT_PHRASE: 'Delete Habit',
      },
      ROUTINE: {
        MESSAGE_1:
          'Deleting your routine will erase your streak, course progress, and task history associated with it.',
        MESSAGE_2: {
          PART_1: 'You’ll still be able to view all ',
          PART_2: 'your Routine Reflections in the Passed ',
          PART_3: 'section of your Journal.',
        },
        ACCEPT_PHRASE: 'Delete Routine',
      },
      MESSAGE_3: 'Are you sure you want to proceed?',
      BTN_TITLE: 'Cancel',
    },
    PHOTO_LIBRARY_PERMISSION: {
      TITLE: 'Please Allow Access',
      DESCRIPTION: 'Tarvo needs access to your photo library so that you can save this image on your phone.',
      INSTRUCTION: 'Please go to your device’s settings > Privacy > Photos and set Tarvo to ON',
      SIMPLE_INSTRUCTION: 'Please enable it in Settings',
      CONFIRM: 'Settings',
      CANCEL: 'Not Now',
    },
    LOCKED_CHAPTER: {
      TITLE: "Don't rush!",
      DESCRIPTION: 'You need to complete previous tasks before you can access the next module.',
      DESCRIPTION_LIMITED: 'This module isn’t open yet. Enjoy what you’ve done so far and come back a little later.',
      BUTTON: 'OK, I understand',
    },
  },
  ACTION_SHEET: {
    HABIT: {
      TITLE: 'What do you want to do with task %{name}?',
      EDIT: 'Edit',
      DELETE: 'Delete',
      CANCEL: 'Cancel',
    },
    HABIT_EDIT: {
      EDIT: 'Edit time',
      DELETE: 'Delete',
      CANCEL: 'Cancel',
      EDIT_REMINDER: 'Edit reminder',
      EDIT_PLACE: 'Edit place',
    },
  },
  CHAPTER: {
    SKIP_BUTTON: 'Skip',
    /** How the course addresses somebody without a name. */
    NAMELESS: 'friend',
    NOT_SAVED: 'This page could not be saved. Please try again.',
    LOADER: {
      QUOTES: [
        {
          QUOTE: '«Little strokes fell great oaks.»',
          AUTHOR: 'Benjamin Franklin',
        },
        {
          QUOTE: '«Great works are performed, not by strength, but perseverance.»',
          AUTHOR: 'Samuel Johnson',
        },
        {
          QUOTE: '«No great thing is created suddenly, any more than a bunch of grapes or a fig.»',
          AUTHOR: 'Epictetus',
        },
        {
          QUOTE: '«I’m not afraid of storms, for I’m learning how to sail my ship.»',
          AUTHOR: 'Louisa May Alcott',
        },
        {
          QUOTE: '«What we have to learn to do, we learn by doing.»',
          AUTHOR: 'Aristotle',
        },
        {
          QUOTE: '«To have begun is to be half done. Dare to be wise: begin!»',
          AUTHOR: 'Horace',
        },
        {
          QUOTE: '«Nothing great was ever achieved without enthusiasm.»',
          AUTHOR: 'Ralph Waldo Emerson',
        },
        {
          QUOTE: '«A great part of progress is the wish to make progress.»',
          AUTHOR: 'Seneca',
        },
        {
          QUOTE: '«Hope is the thing with feathers that perches in the soul.»',
          AUTHOR: 'Emily Dickinson',
        },
        {
          QUOTE: '«Small steps count. Take the next one today.»',
          AUTHOR: 'Tarvo',
        },
      ],
    },
    TRANSITION: {
      STEP_1: {
        TITLE: 'Hooray!',
        MESSAGE: '%{name}, you’re one step closer to your goal. Keep it up!',
        MESSAGE_WITHOUT_NAME: 'You’re one step closer to your goal. Keep it up!',
      },
      STEP_2: {
        TITLE: 'Great job, %{name}!',
        TITLE_WITHOUT_NAME: 'Great job!',
        MESSAGE: 'You’ve unlocked the next part of your journey. Your habit is becoming stronger and stronger',
      },
    },
    LIGHTHOUSE: 'Light the Lighthouse',
    BONUS_ARTICLE: {
      TITLE: 'Here’s a bonus article for you!',
      READ: 'Read',
      SKIP: 'Skip',
    },
    BONUS_QUIZ: {
      TITLE: "Here's a bonus quiz for you!",
      BEGIN: "Let's Begin!",
      SKIP: 'Skip',
    },
    ARTICLE: {
      HIGHLIGHT: {
        EXAMPLE: 'Example from Tarvo',
        TIP: 'Tip from Tarvo',
      },
    },
    MOTIVATION: {
      FOR_PHOTO: 'I am %{text}',
    },
    SHARE_BONUS: {
      SHARE: 'Share My Bonus',
      SKIP: 'Thanks, not now',
    },
    FORM: {
      ADD: 'Add',
      DEFAULT_PLACEHOLDER: 'your answer',
    },
    COURSE_COMPLETE: {
      TITLE: 'Congratulations on completing this journey to a better you',
      DESCRIPTION: 'See you in the “Today” tab!',
    },
    COURSE_INVESTMENT: {
      SHARE: 'Share',
      VISIT: 'Visit the Community',
      SHARE_TEXT:
        "I've completed Tarvo's course and keep building my new habit: %{habitName}. Can you beat my progress?",
    },
    MODULE_COMPLETE: {
      BUTTON: 'Check the Journey',
      SKIP: 'Continue the Course',
    },
    BREAK_MODULE_COMPLETE: {
      BUTTON: 'Continue the Course',
    },
    EXERCISE_COMPLETE: {
      BUTTON_FIRST_SESSION: 'Complete Setup',
      BUTTON_FROM_SETTINGS: 'Check Settings',
    },
  },
  VISUAL_MOTIVATION: {
    CHOOSE_PICTURE: 'Choose a picture',
    PICTURE: 'Picture %{number}',
    SAVED: 'The picture is among your photos now.',
    NOT_SAVED: 'The picture was not saved. Please try again.',
    DONE: 'Done',
    EDIT_TEXT: 'Edit Text',
    EDIT_IMAGE: 'Edit Image',
    CHANGE_IMAGE: 'Change an Image',
    SAVE_TO_GALLERY: 'Save to Gallery',
    NOT_NOW: 'Not now',
    HINT: {
      TITLE: 'Get Inspired All the Time',
      DESCRIPTION: 'Save this image on your phone’s lock screen. It will help you get inspired all the time',
    },
    PLACEHOLDER: 'Type your affirmation here',
    ACTION_SHEET: {
      EDIT: 'Edit motivation',
      SAVE: 'Save to Gallery',
      CANCEL: 'Cancel',
    },
  },
  STATISTICS: {
    ACTIVE_DAYS: 'active\ndays',
    TIMES_DONE: 'times\ndone',
    HABIT_STREAK: 'habit\nstreak',
    HABIT_MAX_STREAK: 'habit max\nstreak',
    MILESTONES_TITLE: 'My Rewards',
  },
  HABIT_STATS: {
    HABIT_PROGRESS: '%{percent}% on your way',
    JOURNEY_BUTTON: {
      NEXT_CHAPTER: 'Next Chapter: %{chapterName}',
      COURSE_COMPLETED: 'You’ve done the course!',
    },
    STATISTIC: {
      BEST_STREAK: 'Your best streak',
      CURR_STREAK: 'Current streak',
      HABIT: {
        TOTAL_CHECK: 'Total habit checks',
        JOURNALS: 'Habit journals',
      },
      ROUTINE: {
        TOTAL_CHECK: 'Total routine checks',
        JOURNALS: 'Routine journals',
      },
      CHAPTERS: 'Course chapters',
    },
    SHARE: 'Share my result',
    SHARE_LOGO: {
      MAIN: 'Don’t worry,\nBe',
      TARVO: 'Tarvo',
    },
  },
  JOURNEY: {
    START: 'Start With Joy',
    CONTINUE: 'Continue With Joy',
    DONE_COUNT: '%{count_done} done',
    YOUR_VOYAGE_MAP: 'Your Voyage Map',
    LOCKED: 'Locked',
    NOT_OPENED: 'The chapter could not be loaded. Please try again.',
    TUTORIAL: {
      START: {
        TITLE: 'Welcome to your Voyage Map',
        TEXT: 'Here you can see all the modules of your course. Take them one by one, at your own pace',
        BTN_TITLE: 'Let’s go!',
      },
      FINISHED_MODULE: {
        TITLE: 'You’ve completed a module!',
        TEXT: 'You can come back to its exercises here any time',
        BTN_TITLE: 'Got It',
      },
      NEW_MODULE: {
        TITLE: "Here's what's next, %{name}!",
        MESSAGE: 'Are you ready for the next module?',
        BTN: 'Yes!',
        BTN_SKIP: 'Not now',
      },
    },
  },
  TAB_BAR: {
    TODAY: 'Today',
    INSIGHTS: 'Discover',
  },
  NEW: 'New',
  FEATURED: {
    IDEAS_FOR_HABITS: 'Ideas for habits',
    EXPERTS_SAY: 'Experts say',
    FAQS_WITH_EXPERTS: 'FAQs with Experts',
  },
  SETTINGS_HABIT_TIME: {
    TIME: {
      TITLE: 'Choose a convenient time',
    },
    REMINDER: {
      HABIT: {
        TITLE: 'Want me to remind you about the habit?',
        TITLE_JOURNAL: 'Want me to remind you about the habit journal?',
      },
      ROUTINE: {
        TITLE: 'Want me to remind you about the routine?',
        TITLE_JOURNAL: 'Want me to remind you about the routine journal?',
      },
      SUBTITLE: "It'll help keep you on your toes",
      ACCESS: 'Set a Reminder',
      NOT_REMIND: "Don't remind me",
    },
  },
  HABIT_EDIT: {
    HEADER: {
      CANCEL: 'Cancel',
      EDIT: 'Edit',
      SAVE: 'Save',
    },
    TABS: {
      GUIDE: 'Guide',
      REINFORCEMENT: 'Reinforcement',
    },
    ALL_DAYS_BUT: 'All but %{day}',
    SECTIONS: {
      SMALL_STEPS: {
        TITLE: 'My small steps toward',
        BUTTON_TITLE: 'Add steps',
      },
      HABIT: {
        DAYS_FREQUENCY: {
          TITLE: "I'm going to do this habit",
        },
        FREQUENCY: {
          TITLE: 'Habit frequency',
          BUTTON_TITLE_1: '%{frequency} time a day',
          BUTTON_TITLE_2: '%{frequency} times a day',
        },
        HABIT_TIME: {
          TITLE: 'Habit time',
          BUTTON_TITLE: 'Add habit time',
          ADD_REMINDER: 'Add habit reminder',
        },
        HABIT_JOURNAL_TIME: {
          TITLE: 'Habit journal reminder',
          BUTTON_TITLE: 'Add journal reminder',
        },
        PLACES: {
          TITLE: 'Habit place',
          BUTTON_TITLE: 'Add habit place',
        },
      },
      ROUTINE: {
        DAYS_FREQUENCY: {
          TITLE: "I'm going to do this routine",
        },
        FREQUENCY: {
          TITLE: 'Routine frequency',
          BUTTON_TITLE_1: '%{frequency} time a day',
          BUTTON_TITLE_2: '%{frequency} times a day',
        },
        HABIT_TIME: {
          TITLE: 'Routine time',
          BUTTON_TITLE: 'Add routine time',
          ADD_REMINDER: 'Add routine reminder',
        },
        HABIT_JOURNAL_TIME: {
          TITLE: 'Routine journal reminder',
          BUTTON_TITLE: 'Add journal reminder',
        },
        PLACES: {
          TITLE: 'Routine place',
          BUTTON_TITLE: 'Add routine place',
        },
      },
      HABIT_HOOK: {
        TITLE_SCREEN: 'I will do my %{type} after…',
        HABIT: {
          TITLE: 'I will do my habit after',
          BUTTON_TITLE: 'Add habit-hook',
        },
        ROUTINE: {
          TITLE: 'I will do my routine after',
          BUTTON_TITLE: 'Add hook',
        },
      },
      HABIT_HOOK_REMINDER: {
        TITLE_SCREEN: 'How much in advance would you like to get a reminder?',
        IN_ADVANCE: {
          SINGULAR: {
            HOUR: '%{time} hour in advance',
            MINUTES: '%{time} minute in advance',
          },
          PLURAL: {
            HOUR: '%{time} hours in advance',
            MINUTES: '%{time} minutes in advance',
          },
        },
        HABIT: {
          TITLE: 'Habit-hook reminder',
          BUTTON_TITLE: 'Add habit-hook reminder',
          DISABLED_TITLE: 'You can add this reminder after setting habit time',
        },
        ROUTINE: {
          TITLE: 'Hook reminder',
          BUTTON_TITLE: 'Add a hook reminder',
          DISABLED_TITLE: 'You can add this reminder after setting routine time',
        },
      },
      REWARD: {
        TITLE: 'My reward will be',
        TITLE_SCREEN: 'Choose a reward for your %{type}:',
        BUTTON_TITLE: 'Add a reward',
      },
      FOOTER: {
        HABIT:
          'Reinforcement is essential for your habit.\nHabit-Hook and Reward can simplify your practice\nand make it more desirable. These settings also let\nyour coach keep you on your toes',
        ROUTINE:
          'Reinforcement is essential for your routine.\nThe Hook Formula and the Reward can simplify your practice\nand make it more desirable. These settings also let\nyour coach keep you on your toes',
      },
    },
  },
  LOCATION_SELECT_SCREEN: {
    TITLE: 'Choose a location',
  },
  SMALL_STEPS_SCREEN: {
    TITLE: 'Set small steps for your goal:',
  },
  QUIZ: {
    BTN_NEXT: 'Next',
    TIME_TO_PASS: 'Quiz・%{minutes} min',
  },
  SECURE_YOUR_DATA: {
    TITLE: 'Secure your data',
    DESCRIPTION:
      'It’s time to create an account to secure your data. When you sign in, you’ll be able to track progress across all devices, get automated backups, and more!',
    SIGN_IN: 'I already have an account',
    SIGN_UP: 'Sign Up',
  },
  SWIPE_TUTORIAL: {
    TITLE: 'Use Swipe',
    DESCRIPTION: 'Please, use swipe to go to the next or previous article.',
  },
  CONTROL_HEADER: {
    DONE: 'Done',
  },
  SELECTORS: {
    OTHER: 'other',
  },
  COUNT: {
    THOUSAND: '%{count}k',
  },
  VIDEO_FINISHED: {
    REPLAY: 'Replay',
    SHARE: 'Share',
    SAVE: 'Save',
  },
  CONTACT_US: {
    TITLE: 'Submit a request',
    NAME: 'Who are you:',
    NAME_PLACEHOLDER: 'Tarvo user',
    EMAIL: 'Your Email:',
    EMAIL_PLACEHOLDER: 'name@example.com',
    EMAIL_ERROR: 'Please check your e-mail',
    SUBJECT: 'Subject:',
    SUBJECT_PLACEHOLDER: 'Subject',
    MESSAGE: 'How can we help you?',
    MESSAGE_PLACEHOLDER:
      'Please enter the details of your request. A member of our support staff will respond as soon as possible.',
    SUBMIT: 'Submit',
    NOT_SENT: 'Your request was not sent. Please try again, or write to %{email}',
    CATEGORY: {
      TITLE: 'Request Category:',
      PLACEHOLDER: 'Select category',
    },
  },
  ACT: {
    TITLE: 'Now is the perfect time for action',
    TEXT: 'Making the first step is crucial for any beginning. Start simple: do your practice however you want, without any perfectionism. Right now',
    BTN_BIG: "I've Done!",
    BTN_SKIP: 'I’ll do it later',
  },
  FIRST_HABIT_SELECT: {
    TITLE: 'The best practice for you to start is…',
    GOOD_MATCH: {
      TITLE: 'It’s a good match!',
      INFO: 'According to your answers, this practice is a great start to your adventure. You can always choose another one to begin with',
    },
    BTN_TITLE: "Let's Go!",
    BTN_SKIP: 'Not sure I want to start with it',
  },
  PROMISE: {
    TITLE: 'Pledge',
    TITLE_WITH_NAME: '%{user_name}’s Pledge',
    DESCRIPTION:
      'I will do all my best to grow my great habit. Every fear or irritation that threatens to stop this process will become living water and make my habit bloom',
    DESCRIPTION_WITH_NAME:
      'I, %{user_name}, will do all my best to grow my great habit. Every fear or irritation that threatens to stop this process will become living water and make my habit bloom',
    BTN_HOLD: 'Hold here to pledge',
    BTN_COMPLETED: 'Accepted',
  },
  GOAL_MODAL: {
    TITLE: 'Let’s do a hat-trick!',
    DESCRIPTION_PAID:
      'Perform your habit three times in a row. Then you’ll start building your healthy lifestyle by laying a solid foundation.\n\nWhat do you think?',
    BTN_TITLE: 'I Can Do It!',
  },
  GOAL_COMPLETED: {
    TITLE_1: 'Kudos!\nYour first milestone is completed',
    TITLE_2: 'Now you can add new habits and routines',
    TITLE_3: "Here's an idea for your next step",
    BTN_TITLE_1: 'Let’s go!',
    BTN_TITLE_2: 'View',
    SKIP: 'I would go with another one',
  },
  GOAL_BADGE: {
    TITLE: 'Your goal is close',
    TEXT: '%{days} more days to meet your goal',
    TEXT_ONE: '1 more day to meet your goal',
  },
  FEATURE_RATE: {
    TITLES: {
      CHECK: 'Are you enjoying your habit-tracking experience?',
      REFLECTION: 'How has your journaling experience with Tarvo been?',
      CONTENT: 'How would you rate the quality of content in Tarvo?',
      STATS: 'Was this insightful?',
    },
    CANCEL: 'Cancel',
    THANK_YOU: 'Thank you for your feedback!',
  },
  // What a screen reader says of controls that show only a picture.
  CONTROLS: {
    BACK: 'Back',
    CLOSE: 'Close',
    DONE: 'Done',
    ADD: 'Add',
    SHARE: 'Share',
    LIKE: 'Like',
    UNLIKE: 'Unlike',
    SAVE: 'Save',
    UNSAVE: 'Remove from saved',
    SHOW_SAVED: 'Saved insights',
    SHOW_ALL: 'All insights',
    LOADING: 'Loading',
    PROGRESS: 'Progress',
    CHARACTERS_LEFT: '%{count} characters left',
    STATISTICS: 'Statistics',
    JOURNAL: 'Journal',
    NEXT: 'Next',
    PLAY: 'Play',
    PAUSE: 'Pause',
    MUTE: 'Mute',
    UNMUTE: 'Unmute',
    POSITION: 'Position',
    EDIT: 'Edit',
    RENAME: 'Change name and icon',
    MENU: 'Menu',
    PREVIOUS_DAY: 'Previous day',
    NEXT_DAY: 'Next day',
    ADD_HABIT: 'Add a habit',
    PROFILE: 'Profile',
    WHOLE_PICTURE: 'Whole picture',
    COACH: 'Coach',
    ALL_HABITS: 'All habits',
    ONE_HABIT: 'One habit',
    STARS: '%{number} of 5 stars',
    SLIDE: '%{slide} of %{count}',
    /** What a screen reader says where only colours show the state. */
    STATE: {
      DONE: '%{name}, done',
      PARTLY_DONE: '%{name}, partly done',
      NOT_DONE: '%{name}, not done',
      NEXT: '%{name}, next',
      LOCKED: '%{name}, locked',
      REACHED: '%{name}, reached',
      NOT_REACHED: '%{name}, not reached',
      RIGHT: '%{name}, right',
      WRONG: '%{name}, wrong',
    },
    WHEEL: {
      VALUE: 'Value',
      AMOUNT: 'Amount',
      UNIT: 'Unit',
      day: 'Day',
      month: 'Month',
      year: 'Year',
      date: 'Date',
      hour24: 'Hour',
      hour: 'Hour',
      minute: 'Minute',
      timePeriod: 'AM or PM',
      dayCycle: 'Part of the day',
    },
  },
}
