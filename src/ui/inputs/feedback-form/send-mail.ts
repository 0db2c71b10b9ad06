import { FEEDBACK_EMAIL_TITLE } from '@/core/texts/ui-kit-texts'
import { writeMail } from '@/platform/links/links'

/** Opens a mail with the feedback. Never rejects; resolves to false unless a mail app has opened it. */
export async function sendMail(email: string, appName: string, text = '', otherInfo = ''): Promise<boolean> {
  const subject = `[${appName}] ${FEEDBACK_EMAIL_TITLE}`
  return writeMail({ to: email, subject, body: `${text}\n\n    ${otherInfo}` }).catch(() => false)
}
