/*
 * Lays out the developer tools as a scrolling list of titled sections under a fixed header. Each
 * tool is a child of a Section, which mounts it on opening, so a closed tool runs no effects and
 * holds no state. The screen itself does one piece of work: on mount it dispatches
 * readSystemNotifications, whether or not a section is open.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { Actions } from './actions/Actions'
import { AdjustSectionComponent } from './AdjustSectionComponent'
import { AppInfo } from './AppInfo'
import { RemoteConfig } from './data/RemoteConfig'
import { State } from './data/State'
import { FlowsSectionComponent } from './FlowsSectionComponent'
import { PreviewCourse } from './preview-course/PreviewCourse'
import { PreviewFeed } from './preview-feed/PreviewFeed'
import { readSystemNotifications } from './read-system-notifications'
import { Notifications } from './reminders/Notifications'
import { SystemNotifications } from './reminders/SystemNotifications'
import { RequestsComponent } from './requests/RequestsComponent'
import { Section } from './Section'

/**
 * The route name is handed on to PreviewFeed and has no other use here.
 */
type Props = { route: { name: RouteName } }

/** The developer screen. Its texts are English only. */
export function BackDoorScreen({ route }: Props) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    // A failed read is ignored, so it neither blocks the other sections nor surfaces as an
    // unhandled rejection.
    dispatch(readSystemNotifications()).catch(() => undefined)
  }, [dispatch])

  // With "handled", a tap on a button inside the list works at once while the keyboard is open. By
  // default the first tap would only close the keyboard, which matters for the sections with text
  // fields.
  return (
    <ScreenFrame header={<Header />} isAboveKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <Section title="Adjust">
          <AdjustSectionComponent />
        </Section>
        <Section title="Actions">
          <Actions />
        </Section>
        <Section title="Flows">
          <FlowsSectionComponent />
        </Section>
        <Section title="Preview feed">
          <PreviewFeed routeName={route.name} />
        </Section>
        <Section title="Preview course">
          <PreviewCourse />
        </Section>
        <Section title="Remote config">
          <RemoteConfig />
        </Section>
        <Section title="Notifications">
          <Notifications />
        </Section>
        <Section title="System Notifications">
          <SystemNotifications />
        </Section>
        <Section title="State">
          <State />
        </Section>
        <Section title="App Info">
          <AppInfo />
        </Section>
        <Section title="Requests">
          <RequestsComponent />
        </Section>
      </ScrollView>
    </ScreenFrame>
  )
}

/**
 * The back button is positioned absolutely and takes no space in the layout, so the title is
 * centred on the whole header and not on the width left beside the button.
 */
const Header = () => (
  <View style={styles.header}>
    <TextComponent role="heading" style={styles.title}>
      BACK DOOR SETTINGS
    </TextComponent>
    <PrevButton style={styles.back} />
  </View>
)

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', height: HEADER_HEIGHT },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  back: { position: 'absolute', left: 0 },
  list: { paddingHorizontal: dw(15), paddingBottom: dh(30) },
})
