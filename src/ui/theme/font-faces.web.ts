import type { FontFile } from '@/platform/device/types'
import { FONT_STYLE } from './fonts'

/** The font files by `fontFamily`. The first render waits for those with `isFirst`. */
export const FONT_FACES: Record<string, FontFile> = {
  [FONT_STYLE.REGULAR.fontFamily]: {
    western: require('../../../assets/fonts/OpenSans_400Regular.woff2'),
    whole: require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
    isFirst: true,
  },
  [FONT_STYLE.SEMI_BOLD.fontFamily]: {
    western: require('../../../assets/fonts/OpenSans_600SemiBold.woff2'),
    whole: require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
    isFirst: true,
  },
  [FONT_STYLE.SEMI_BOLD_ITALIC.fontFamily]: {
    western: require('../../../assets/fonts/OpenSans_600SemiBold_Italic.woff2'),
    whole: require('@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf'),
  },
  [FONT_STYLE.ITALIC.fontFamily]: {
    western: require('../../../assets/fonts/OpenSans_400Regular_Italic.woff2'),
    whole: require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
  },
  [FONT_STYLE.BOLD.fontFamily]: {
    western: require('../../../assets/fonts/OpenSans_700Bold.woff2'),
    whole: require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
    isFirst: true,
  },
}
