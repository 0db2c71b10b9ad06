/*
 * Lets a person choose a motivation picture, write a text on it and save the result, all on one
 * screen that changes with the current step. The state and the saving live in useMotivation, and
 * this component turns the step into buttons, hint, menu and focus. The picture id comes from the
 * route params, so a new id changes the picture while the step and the typed text stay. Picture,
 * gradient and text share one view, which is captured for saving, and the controls lie beside it
 * to stay out of the photo.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteParams, VisualMotivationParams } from '@/core/navigation/route-params'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { Controls } from '@/features/chapters/components/layout/Controls'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { NextButton } from '@/ui/buttons/NextButton'
import { ActionSheet, type ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import type { TextInputHandle } from '@/ui/inputs/TextInput'
import { KeyboardAvoider, useIsKeyboardShown } from '@/ui/inputs/keyboard'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { useIsNew } from '@/ui/hooks/use-is-new'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { useHiddenTabBar } from '@/ui/screens/use-hidden-tab-bar'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET, SCREEN } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { TextWithBackground } from '../../components/motivation/TextWithBackground'
import {
  VisualMotivationPicsModalComponent,
  type MotivationPicsHandle,
} from '../../components/motivation/VisualMotivationPicsModalComponent'
import { HintComponent } from './HintComponent'
import { LargeButtons } from './LargeButtons'
import { LetterCount } from './LetterCount'
import { PhotoLibraryPermissionModal } from './PhotoLibraryPermissionModal'
import { STEPS } from './steps'
import { useMotivation } from './use-motivation'

/**
 * Used when the route has no params, because taking fields out of undefined would throw.
 */
const NO_PARAMS: VisualMotivationParams = {}
/** An evening sky, which keeps white text readable on light pictures. */
const GRADIENT = [
  getColorAlpha(COLORS.DARK_BLUE, 0.8),
  getColorAlpha(COLORS.DARK_BLUE, 0.62),
  getColorAlpha(COLORS.TERRACOTTA, 0.3),
  getColorAlpha(COLORS.TERRACOTTA, 0),
] as const
/** A gradient that was only as high as this would leave a line across the saved picture in browsers. */
const GRADIENT_STOPS = [0, 0.25, 0.48, 0.65] as const
/**
 * The action sheet reports an index, and chooseAction looks it up in this list. Labels and cancel
 * index come from it too, so a new order here stays consistent: EDIT is 0, SAVE is 1 and CANCEL is
 * 2.
 */
const OPTIONS = ['EDIT', 'SAVE', 'CANCEL'] as const

/** The motivation picture with a custom text, which can be edited and saved for the lock screen. */
export function VisualMotivation() {
  const params = useRoute<RouteProp<RouteParams, 'VISUAL_MOTIVATION'>>().params ?? NO_PARAMS
  // The null defaults are only for this component and the chooser. useMotivation gets the params
  // as they are and tests for undefined.
  const { selectedPicId = null, userHabitId = null, finishRoute = null, isEdit = false } = params
  const motivation = useMotivation(params)
  const { step, text, events, address, goOn } = motivation
  const isKeyboardShown = useIsKeyboardShown()
  const field = useRef<TextInputHandle>(null)
  const chooser = useRef<MotivationPicsHandle>(null)
  const menu = useRef<ActionSheetHandle>(null)
  const isPreview = step === STEPS.PREVIEW
  const isTyping = step === STEPS.EDIT_TEXT
  useHiddenTabBar()
  // The focus follows the step. The effect runs after the render that made the field editable, so
  // focusing works at once. Closing the keyboard by a touch outside doesn't change the step, so
  // the person can touch the field and go on writing.
  useEffect(() => (isTyping ? field.current?.focus() : field.current?.blur()), [isTyping])

  // Passes on the text as typed so far, not the one saved last.
  const changePhoto = () => chooser.current?.showModal(text, selectedPicId, userHabitId, finishRoute)
  // Turns 'DONE' into the text for 'VISUAL_MOTIVATION.DONE' and leaves onPress unwrapped, so the
  // button receives the promise that a saving action returns.
  const choice = (title: string, onPress: () => unknown) => ({
    title: t<string>(`VISUAL_MOTIVATION.${title}`),
    onPress,
  })
  // Only CHOOSE_PHOTO and FINISH have large buttons. Null in the other steps makes LargeButtons
  // fade out with the pair it drew last.
  const getChoices = (): ComponentProps<typeof LargeButtons>['choices'] => {
    // isEdit changes just the titles; the first button goes on to the text and the second one
    // opens the chooser in both cases.
    if (step === STEPS.CHOOSE_PHOTO)
      return [choice(isEdit ? 'EDIT_TEXT' : 'DONE', goOn), choice(isEdit ? 'EDIT_IMAGE' : 'CHANGE_IMAGE', changePhoto)]
    if (step !== STEPS.FINISH) return null
    // The first button saves to the photos and then on the server, the second one only on the
    // server. Both leave the screen if that succeeds.
    return [choice('SAVE_TO_GALLERY', motivation.saveAndFinish), choice('NOT_NOW', motivation.skipPhone)]
  }

  const openMenu = () => {
    events.menuOpened()
    menu.current?.show()
  }
  // While this is true, an empty view covers the screen and takes the touches, so a quick second
  // press on "Done" can't hit a button of the step that has just appeared. The view has to come
  // after the controls, because later siblings lie on top.
  const isNewStep = useIsNew(step) // the buttons of the next step lie at the same place
  // CANCEL does nothing, and neither does an index outside the list, as it gives undefined.
  const chooseAction = (index: number) => {
    // Adds the picture to the photos only; the step stays PREVIEW and nothing is sent to the
    // server.
    if (OPTIONS[index] === 'SAVE') return void motivation.save()
    if (OPTIONS[index] !== 'EDIT') return
    events.editOpened()
    // From PREVIEW this leads to CHOOSE_PHOTO, the first step of editing.
    goOn()
  }
  // The captured view needs collapsable={false}, or Android may drop it from the native tree and
  // the ref would have nothing to capture. The done button is missing while the text is blank, so
  // three spaces, for example, can't be confirmed and only going back leads out of EDIT_TEXT.
  return (
    <View style={styles.screen}>
      <View
        ref={motivation.picture}
        collapsable={false}
        style={styles.picture}
        // A touch outside the field closes the keyboard.
        onStartShouldSetResponder={() => isTyping}
        onResponderRelease={() => field.current?.blur()}
      >
        <SharedElement id={SHARED_ELEMENTS_ID.PREVIEW} style={StyleSheet.absoluteFill}>
          <CachedImage source={{ uri: address }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <LinearGradient
            {...VERTICAL_GRADIENT}
            colors={GRADIENT}
            locations={GRADIENT_STOPS}
            style={StyleSheet.absoluteFill}
          />
        </SharedElement>
        {/* The preview shows no placeholder. */}
        {text || !isPreview ? (
          <SharedElement id={SHARED_ELEMENTS_ID.TEXT} style={styles.text}>
            <TextWithBackground
              ref={field}
              preventEnter
              hasLengthLimit
              editable={isTyping}
              fontStyle={FONT_STYLE.SEMI_BOLD}
              text={text}
              onChangeText={motivation.setText}
            />
          </SharedElement>
        ) : null}
      </View>
      <SharedElement id={SHARED_ELEMENTS_ID.CONTROLS} style={styles.controls}>
        <Controls
          customBackIcon={isPreview ? IMAGES.ICON_CLOSE_WHITE_SHADOW : IMAGES.ICON_BACK_WHITE_SHADOW}
          customBackStyle={styles.back}
          customBackLabel={isPreview ? t('CONTROLS.CLOSE') : undefined}
          customCloseIcon={IMAGES.ICON_MENU_WHITE}
          customCloseLabel={t('CONTROLS.MENU')}
          showClose={isPreview}
          onBack={motivation.goBack}
          onClose={openMenu}
        />
      </SharedElement>
      {step === STEPS.SHOW_HINT && !isKeyboardShown ? <HintComponent /> : null}
      <LargeButtons choices={getChoices()} />
      <KeyboardAvoider style={styles.aboveKeyboard}>
        <View style={styles.aboveKeyboard}>
          {isTyping && text.trim() ? <DoneButton style={styles.done} onPress={goOn} /> : null}
          {step === STEPS.SHOW_HINT && !isKeyboardShown ? <NextButton style={styles.next} onPress={goOn} /> : null}
          <LetterCount length={text.length} isTyping={isTyping && isKeyboardShown} />
        </View>
      </KeyboardAvoider>
      <VisualMotivationPicsModalComponent ref={chooser} />
      <PhotoLibraryPermissionModal visible={motivation.isPermissionAsked} onClose={motivation.closePermission} />
      <ActionSheet
        ref={menu}
        options={OPTIONS.map(option => t(`VISUAL_MOTIVATION.ACTION_SHEET.${option}`))}
        cancelButtonIndex={OPTIONS.indexOf('CANCEL')}
        onPress={chooseAction}
      />
      {isNewStep && <View style={StyleSheet.absoluteFill} />}
      <FullScreenLoaderComponent isLoading={motivation.isLong} />
    </View>
  )
}

/**
 * The layer above the keyboard fills the screen, and 'box-none' lets touches through to the
 * picture and the large buttons except where its own buttons are.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE, overflow: 'hidden' },
  // Keeps its size when a browser shrinks the page for the keyboard.
  picture: { position: 'absolute', top: 0, left: 0, width: SCREEN.width, height: SCREEN.height },
  text: { marginTop: HEADER_HEIGHT + dh(40), marginHorizontal: dw(25) },
  controls: { position: 'absolute', top: HEADER_OFFSET, width: dw(375), height: HEADER_HEIGHT },
  back: { width: dw(36), height: dw(37), marginLeft: dw(-10) },
  aboveKeyboard: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  done: { position: 'absolute', right: 0, bottom: 0, marginBottom: dh(11) },
  next: { position: 'absolute', right: 0, bottom: 0 },
})
