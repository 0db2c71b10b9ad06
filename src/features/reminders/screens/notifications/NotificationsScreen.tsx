/*
 * Connects the reminder settings in the store with the cards that show them. Data flows down from
 * the user's state, and each change goes back as a dispatched edit of just the field concerned,
 * after which the cards render the new state. The phone's permission is kept apart from the user's
 * choices and combined with them only for display. Edit mode is held here and handed to all cards,
 * so they change together.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { APP_STATES } from '@/core/app-status/constants'
import { getAppState } from '@/core/app-status/selectors'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { formatTime } from '@/core/dates/time'
import { t } from '@/core/texts'
import {
  editCourseRemindNotification,
  editDailyReflectionRemindNotification,
  editNewInsightsNotification,
} from '@/features/account/state/profile'
import { followPermissions } from '@/features/reminders/state/request-permissions'
import { IS_WEB } from '@/platform/device/os'
import { askForExactTimes, MAY_COME_LATE } from '@/platform/notifications/permissions'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop, HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { LighthouseComponent } from './LighthouseComponent'
import { NotificationCard } from './NotificationCard'

/**
 * Events of this screen and of its cards come from the same group, so opening, editing and
 * switching can be followed together.
 */
const EVENTS = AE.NOTIFICATION.settings

/** The settings of the daily reminders, which belong to this device. */
export function NotificationsScreen({ route: { params } }: { route: { params?: RouteParams['NOTIFICATIONS'] } }) {
  const dispatch = useAppDispatch()
  // `isAllowed` is the phone's answer, the flags in `user` are what the user chose. A switch shows
  // on only if both are true. When the permission is withdrawn, all switches show off but the
  // flags stay, so the earlier choices show again as soon as it returns.
  const { pushNotificationResult: isAllowed, ...user } = useAppSelector(state => state.user)
  // Only local state, so leaving the screen ends edit mode. A chosen time is dispatched when it is
  // saved in the picker, hence "Done" has nothing left to save.
  const [isEditing, setIsEditing] = useState(false)
  const list = useRef<ScrollView>(null)
  const source = params?.fromRoute

  // Runs again only if the source changes, so renders caused by the store or by edit mode don't
  // count as another opening.
  useEffect(() => trackEventNotification(EVENTS.open, { source }), [source])
  // The permission may have been changed in the phone's settings.
  const isInFront = useAppSelector(getAppState) === APP_STATES.ACTIVE
  // Runs when the screen mounts in an active app and each time the app becomes active again. Going
  // to the background also triggers the effect, but the condition makes it do nothing. Without the
  // check on return, the switches would keep showing the permission from before the visit to the
  // phone's settings.
  useEffect(() => {
    if (isInFront) void dispatch(followPermissions())
  }, [isInFront, dispatch])

  // Both lines read `isEditing` as it was before the press: true means that editing ends now, so
  // the closing event is sent and the state becomes false.
  const toggleEditing = () => {
    trackEventNotification(isEditing ? EVENTS.edit_close : EVENTS.edit_open)
    setIsEditing(!isEditing)
  }
  const editButton = (
    <TouchableTextComponent
      text={t(isEditing ? 'NOTIFICATIONS.DONE' : 'NOTIFICATIONS.EDIT')}
      textStyle={styles.edit}
      opacityPressed={0.3}
      hitSlop={createHitSlop(25)}
      onPress={toggleEditing}
    />
  )

  // While editing there is no back button, so "Done" comes first. The card for new insights gets
  // no `time`, which locks it in edit mode; the other two pass theirs and can be edited. The
  // lighthouse follows the same rule as the switches: with the permission and one flag set it is
  // lit, without the permission it stays dark whatever the flags say.
  return (
    <ScreenFrame
      title={t('NOTIFICATIONS.TITLE')}
      onTitlePress={() => list.current?.scrollTo({ y: 0 })}
      hasBack={!isEditing}
      right={editButton}
    >
      <LighthouseComponent
        isLit={
          isAllowed && (user.has_back_to_course_notify || user.has_daily_reflection_notify || user.hasNewInsightNotify)
        }
      />
      <ScrollView ref={list} alwaysBounceVertical={false} contentContainerStyle={styles.list}>
        <NotificationCard
          type="back_to_course"
          title={formatTime(user.back_to_course_reminder_time)}
          subtitle={t('NOTIFICATIONS.BACK_TO_COURSE')}
          isOn={isAllowed && user.has_back_to_course_notify}
          isEditing={isEditing}
          onSwitch={isOn => dispatch(editCourseRemindNotification({ has_back_to_course_notify: isOn }))}
          time={user.back_to_course_reminder_time}
          onTimeChosen={time => dispatch(editCourseRemindNotification({ back_to_course_reminder_time: time }))}
        />
        <NotificationCard
          type="daily_reflection"
          title={formatTime(user.daily_reflection_reminder_time)}
          subtitle={t('NOTIFICATIONS.DAILY_REFLECTION')}
          isOn={isAllowed && user.has_daily_reflection_notify}
          isEditing={isEditing}
          onSwitch={isOn => dispatch(editDailyReflectionRemindNotification({ has_daily_reflection_notify: isOn }))}
          time={user.daily_reflection_reminder_time}
          onTimeChosen={time =>
            dispatch(editDailyReflectionRemindNotification({ daily_reflection_reminder_time: time }))
          }
        />
        <NotificationCard
          type="new_insight"
          title={t('NOTIFICATIONS.NEW_INSIGHT')}
          subtitle={t('NOTIFICATIONS.NEW_INSIGHT_TITLE')}
          isOn={isAllowed && user.hasNewInsightNotify}
          isEditing={isEditing}
          onSwitch={isOn => dispatch(editNewInsightsNotification({ hasNewInsightNotify: isOn }))}
        />
        {MAY_COME_LATE && (
          <TouchableTextComponent
            text={t('NOTIFICATIONS.ALLOW_EXACT_TIMES')}
            textStyle={styles.note}
            hitSlop={HIT_SLOP_10}
            onPress={askForExactTimes}
          />
        )}
        {IS_WEB && <TextComponent style={styles.note}>{t('NOTIFICATIONS.WHILE_PAGE_IS_OPEN')}</TextComponent>}
      </ScrollView>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  list: { paddingTop: dh(20), paddingBottom: dh(20) },
  edit: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(18) },
  note: { marginHorizontal: dw(35), color: COLORS.COCOA, textAlign: 'center' },
})
