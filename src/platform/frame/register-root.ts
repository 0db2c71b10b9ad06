import type { ComponentType } from 'react'
import { registerRootComponent as register } from 'expo'

/** A phone also runs the scripts when nobody has opened the app, so the root prepares itself once it is drawn. */
export const registerRootComponent = (Root: ComponentType, _prepare?: () => Promise<unknown>) => register(Root)
