/**
 * Parses JSON with ids that are too long for an exact number: whole numbers of 16 digits and more become texts.
 * Texts in the JSON stay as they are.
 */
export function parseBigNumberJson(text: string): unknown {
  const safe = text.replace(/"(?:\\.|[^"\\])*"|[-+.eE\d]{16,}/g, part => (/^\d+$/.test(part) ? `"${part}"` : part))
  return JSON.parse(safe)
}
