export type Mail = { to: string; subject?: string; body?: string }

export function toMailLink({ to, subject, body }: Mail): string {
  const fields = Object.entries({ subject, body }).filter(([, text]) => text)
  const query = fields.map(([name, text]) => `${name}=${encodeURIComponent(text!)}`).join('&')
  return `mailto:${encodeURIComponent(to).replace('%40', '@')}${query && `?${query}`}`
}
