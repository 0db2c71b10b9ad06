/**
 * Reads JSON whose ids may be longer than a number is exact: whole numbers of 16 digits and more become texts.
 * Texts in the JSON stay as they are.
 */
export function parseBigNumberJson(text: string): unknown {
  const safe = text.replace(/"(?:\\.|[^"\\])*"|[-+.eE\d]{16,}/g, part => (/^\d+$/.test(part) ? `"${part}"` : part))
  return JSON.parse(safe)
}
