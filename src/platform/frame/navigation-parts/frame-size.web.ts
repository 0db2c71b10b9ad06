import type { ReactNode } from 'react'

/** No screen asks how large its frame is, so the page need not be laid out before its first picture. */
export const FrameSizeProvider = ({ render }: { render: (frame: object) => ReactNode }) => render({})
