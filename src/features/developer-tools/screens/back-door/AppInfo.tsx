/*
 * Shows the app version, two device ids and the API URL, and offers one button for each entry of
 * API_PATHS. A button dispatches switchEnvironment, which stores the new path, clears state,
 * leaves for the loading route and then restarts, in that order.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AppThunk } from '@/app/store/state'
import { getIDFA, getIDFV } from '@/core/analytics/device/ids'
import { setApiPath } from '@/core/app-status/actions'
import { API_PATHS, type ApiPath } from '@/core/app-status/constants'
import { getAPIUrlSync } from '@/core/backend/fetch-api'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { appTasks } from '@/core/store/app-tasks'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { clearCoachState } from '@/features/coach/state/slice'
import { afterTransitions } from '@/platform/app-life/transitions'
import { APP_INFO } from '@/platform/device/app-info'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh } from '@/ui/theme/dimensions'
import { ItemComponent } from './ItemComponent'

/** The build, the device and the back end in use. */
export function AppInfo() {
  const dispatch = useAppDispatch()
  // The subscription renders the URL line again after a switch, since getAPIUrlSync is only read
  // during render.
  const apiPath = useAppSelector(state => state.app.apiPath)
  return (
    <View>
      <TextComponent>{`App Version: ${APP_INFO.version}`}</TextComponent>
      <DeviceId title="IDFV" read={getIDFV} />
      <DeviceId title="IDFA" read={getIDFA} />
      <TextComponent selectable>{`Api URL for ${apiPath}: ${getAPIUrlSync()}`}</TextComponent>
      {Object.values(API_PATHS).map(path => (
        <Button
          key={path}
          title={`Set ${path}`}
          onPress={() => dispatch(switchEnvironment(path))}
          style={styles.button}
        />
      ))}
    </View>
  )
}

/**
 * The text stays empty until read resolves. Pass a function with a stable identity, as the module
 * functions above are: an inline arrow would be a new dependency on every render and read the id
 * again.
 */
function DeviceId({ title, read }: { title: string; read: () => Promise<string> }) {
  const [id, setId] = useState('')
  // The void keeps the promise from being returned, because React takes an effect's return value
  // for its cleanup function.
  useEffect(() => void read().then(setId), [read])
  return <ItemComponent title={title} text={id} />
}

/** Accounts differ between back ends, so all data is deleted and the app restarts. */
const switchEnvironment =
  (apiPath: ApiPath): AppThunk =>
  dispatch => {
    dispatch(setApiPath(apiPath))
    dispatch(clearCoachState())
    dispatch(appTasks().resetAppState())
    navigationService.resetAndNavigateToRoute(ROUTES.LOADING)
    // Restarting is left to the afterTransitions callback, so the reset to the loading route is
    // requested first.
    afterTransitions(() => void appTasks().restart())
  }

const styles = StyleSheet.create({ button: { marginTop: dh(10) } })
