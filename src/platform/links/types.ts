export type Mail = { to: string; subject?: string; body?: string }
