import type { ComponentType } from 'react'
import { registerRootComponent as register } from 'expo'

/** A phone starts the app when it likes, so nothing waits for `ready` here: the root draws nothing before. */
export const registerRootComponent = (Root: ComponentType, _ready?: Promise<unknown>) => register(Root)
