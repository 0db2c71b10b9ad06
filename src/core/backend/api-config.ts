import { API_PATHS, type ApiPath } from '@/core/app-status/constants'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { OWN_ORIGIN } from '@/platform/network/origin'

type Environment = { url: string; secretKey: string }

const { apiUrls, authSecret, authSecretStage } = BUILD_SETTINGS

const apiConfig: Record<ApiPath, Environment> = {
  [API_PATHS.DEV]: { url: apiUrls.DEV || OWN_ORIGIN, secretKey: authSecretStage || authSecret },
  [API_PATHS.STAGE]: { url: apiUrls.STAGE || OWN_ORIGIN, secretKey: authSecretStage || authSecret },
  [API_PATHS.PROD]: { url: apiUrls.PROD || OWN_ORIGIN, secretKey: authSecret },
}

export const environmentOf = (apiPath: string): Environment =>
  apiConfig[apiPath as ApiPath] ?? apiConfig[API_PATHS.PROD]
