import { useCallback, useMemo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { selectIsRenderSkipButton } from '@/features/courses/state/position-selectors'
import { selectPageDraft } from '@/features/courses/state/text-selectors'
import { VisualMotivationPicsModalComponent } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { COLORS } from '@/ui/theme/colors'
import type { PageResult } from '../../components/actions/button-actions'
import { PageContainer } from '../../components/engine/PageContainer'
import { Header } from '../../components/layout/Header'
import { PagesWrapper } from '../../components/layout/PagesWrapper'
import { Buttons } from '../../components/page-buttons/Buttons'
import { getComponentButton } from '../../state/page-buttons'
import { Boat } from './Boat'
import { buttonInRoot, getBackgroundColor, getBackgroundImage, getColorControls } from './page-look'
import { EndPicture } from './pages/ModuleEndPage'
import { PageComponent } from './pages/PageComponent'
import { usePlayer, type Player } from './use-player'
import { useWaysOut } from './use-ways-out'

type Props = { params: ChapterParams; onMoved: (at: { idModule: number; numberChapter: number }) => void }

/** Shows a chapter page by page, followed by the next chapters. */
export function Chapter({ params, onMoved }: Props) {
  const player = usePlayer(params, onMoved)
  const waysOut = useWaysOut(player, params)
  const { page, keyPage, isLoader, chapter, fades, isChanging, didReadArticle } = player
  const { finishPage, skipPage } = player
  const { values, animValueButton, scrollValue } = fades
  const button = useButton(player, params)
  const [pageWithoutHeader, setPageWithoutHeader] = useState('')
  const [longPage, setLongPage] = useState('')

  const { afterglow, keepLight } = useAfterglow(player)

  const onNext = useCallback(
    (result?: PageResult) => {
      keepLight()
      return finishPage(keyPage, result)
    },
    [keepLight, finishPage, keyPage],
  )
  const onSkip = useCallback(() => skipPage(keyPage), [skipPage, keyPage])
  const onBack = useLatestCallback(waysOut.goBack)
  const onClose = useLatestCallback(waysOut.close)
  const setIsEdited = useLatestCallback(waysOut.setIsEdited)
  const getCourseEventParams = useLatestCallback(() => player.events.params)
  const setVisibleHeader = useCallback(
    (isVisible: boolean) => setPageWithoutHeader(isVisible ? '' : keyPage),
    [keyPage],
  )
  const readArticle = useLatestCallback(() => {
    player.markAsRead()
    fades.releaseButtons()
  })

  const background = {
    backgroundColor: getBackgroundColor(page),
    backgroundImage: getBackgroundImage(page, chapter?.id),
  }
  const disabledButtons = isChanging || !didReadArticle
  return (
    <>
      <PagesWrapper
        {...background}
        // Before the first page the body is empty. With the page's key, that height would count as the page's, and an
        // article would seem to be read to its end.
        keyPage={player.isOpening ? '' : keyPage}
        inScroll={page.type === 'form_single' || page.type === 'form_multiple'}
        animValueScroll={scrollValue}
        onScrollToEnd={didReadArticle || player.isOpening ? null : readArticle}
        onLengthKnown={isLong => setLongPage(isLong ? keyPage : '')}
        header={
          <>
            {afterglow && <EndPicture image={afterglow} />}
            <Boat
              page={page}
              hasSpace={longPage !== keyPage}
              progress={player.place.pageIndex / Math.max(player.pages.length - 1, 1)}
            />
            <Header
              {...background}
              count={player.pages.length}
              current={player.place.pageIndex}
              animationValue={scrollValue}
              animValuePageFadeOut={values.animValuePageFadeOut}
              backgroundOpacityStart={values.animValueHeaderOpacityStart}
              backgroundOpacityEnd={values.animValueHeaderOpacityEnd}
              colorControls={getColorControls(page, player.extraData)}
              visible={(!isLoader || player.isOpening) && pageWithoutHeader !== keyPage}
              disabled={isChanging}
              disabledClose={!waysOut.canClose}
              showBack={waysOut.canShowBack && !isLoader}
              showClose={waysOut.canShowClose}
              showSkip={page.type === 'video' && !player.isWaiting}
              onBack={onBack}
              onClose={onClose}
              onSkip={onSkip}
            />
          </>
        }
        footer={
          buttonInRoot(page) && (
            <Buttons
              button={button}
              animValue={animValueButton}
              disabled={disabledButtons}
              colorGradient={background.backgroundColor}
              isPageLong={longPage === keyPage}
              onNext={onNext}
              onSkip={onSkip}
            />
          )
        }
      >
        <PageContainer animValue={values.animValuePageFadeOut}>
          {!player.isOpening && (
            <PageComponent
              key={keyPage}
              data={page}
              extraData={player.extraData}
              chapterType={chapter?.type}
              userHabitId={params.userHabitId}
              animValue={values.animValuePage}
              animValueButton={animValueButton}
              animHeaderValue={scrollValue}
              backgroundColor={background.backgroundColor}
              button={button}
              disabledButtons={disabledButtons}
              disabledHeaderButtons={isChanging}
              onNext={onNext}
              onSkip={onSkip}
              onBack={onBack}
              onClose={onClose}
              showBack={waysOut.canShowBack}
              setVisibleHeader={setVisibleHeader}
              setIsEdited={setIsEdited}
              getCourseEventParams={getCourseEventParams}
            />
          )}
        </PageContainer>
      </PagesWrapper>
      {player.isWaiting && (
        <View style={styles.waiting}>
          <ActivityIndicator size="large" color={COLORS.BLUE_GREEN} aria-label={t('CONTROLS.LOADING')} />
        </View>
      )}
      <VisualMotivationPicsModalComponent ref={player.refVisualization} navigate={player.navigateMotivation} />
      <ExitModal
        visible={waysOut.isAsking}
        onAccept={waysOut.leaveAnyway}
        onCancel={waysOut.stay}
        title="MODALS.EXIT_COURSE.TITLE"
        message="MODALS.EXIT_COURSE.MESSAGE"
        btnConfirmText="MODALS.EXIT_COURSE.BTN_CONFIRM"
        btnCancelText="MODALS.EXIT_COURSE.BTN_CANCEL"
      />
    </>
  )
}

/**
 * The picture of the module's end. It lies below the pages from the moment when the lit lighthouse fades out until the
 * last page has come in, so that the light stays on.
 */
function useAfterglow({ page, pages, place, isChanging }: Player) {
  const [afterglow, setAfterglow] = useState<string>()
  if (afterglow && page.type === 'module_complete' && !isChanging) setAfterglow(undefined)
  const keepLight = useLatestCallback(() => {
    const next = pages[place.pageIndex + 1]
    if (page.type === 'animation' && next?.type === 'module_complete') setAfterglow(next.content.image)
  })
  return { afterglow, keepLight }
}

function useButton({ page, keyPage, place, chapter, isChanging }: Player, params: ChapterParams) {
  const { userHabitId, isFromSettings, isFirstSessionSetup: isFirstSession } = params
  const of = { userHabitId, idModule: place.idModule, numberChapter: place.chapterIndex + 1 }
  const isSkipAllowed = useAppSelector(state => selectIsRenderSkipButton(state, of))
  const ofPage = { userHabitId, page, pageId: page.id, chapterType: chapter?.type }
  const isAnswered = useAppSelector(state => selectPageDraft(state, ofPage) !== null)
  // An answer that was just given is ignored until its page has gone, otherwise a button would still appear there.
  const [seen, setSeen] = useState({ keyPage, hasDraft: isAnswered })
  if (seen.keyPage !== keyPage || (!isChanging && seen.hasDraft !== isAnswered))
    setSeen({ keyPage, hasDraft: isAnswered })
  const { hasDraft } = seen
  return useMemo(
    () => getComponentButton(page, { isSkipAllowed, hasDraft, isFromSettings, isFirstSession }),
    [page, isSkipAllowed, hasDraft, isFromSettings, isFirstSession],
  )
}

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
