import configPlugins from 'expo/config-plugins.js'

const { AndroidConfig, withAndroidManifest } = configPlugins
const OPT_OUT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'

/**
 * Config plugin, used by `app.json`. The app reads the size of its window once, so on tablets and unfolded phones Android
 * has to show it upright in the size it has started with. Android ignores this once the app targets API level 37.
 */
export default config =>
  withAndroidManifest(config, config => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults)
    application.property = [{ $: { 'android:name': OPT_OUT, 'android:value': 'true' } }]
    AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:resizeableActivity'] = 'false'
    return config
  })
