export async function fetchText(address: string): Promise<string> {
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`The file could not be loaded (${answer.status})`)
  return answer.text()
}
