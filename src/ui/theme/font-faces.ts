import { FONT_STYLE } from './fonts'

/** The font files by `fontFamily`. They are loaded before the first render. */
export const FONT_FACES: Record<string, number> = {
  [FONT_STYLE.REGULAR.fontFamily]: require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
  [FONT_STYLE.SEMI_BOLD.fontFamily]: require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
  [FONT_STYLE.SEMI_BOLD_ITALIC
    .fontFamily]: require('@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf'),
  [FONT_STYLE.ITALIC
    .fontFamily]: require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
  [FONT_STYLE.BOLD.fontFamily]: require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
}
