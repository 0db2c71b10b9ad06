/*
 * Shows the sentence about agreeing to the terms, followed by links to the terms and the privacy
 * policy. Both addresses are read from the store, so the links follow a change of the remote
 * configuration.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { getPrivacyUrl, getTermsUrl } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { openLink } from '@/platform/links/links'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** What people agree to by signing in. */
export function PrivacyPolicy({ style }: { style: StyleProp<ViewStyle> }) {
  const termsUrl = useAppSelector(getTermsUrl)
  const privacyUrl = useAppSelector(getPrivacyUrl)
  return (
    <View style={style}>
      <TextComponent style={styles.text}>{t('SIGN_TERMS.BY_SIGN_TEXT')}</TextComponent>
      <TextComponent style={styles.text}>
        <Link text={t('SIGN_TERMS.LINKS.TERMS')} address={termsUrl} />
        {` ${t('SIGN_TERMS.LINKS.AND')} `}
        <Link text={t('SIGN_TERMS.LINKS.PRIVACY')} address={privacyUrl} />
      </TextComponent>
    </View>
  )
}

/**
 * A text within a text, so that both links and the word between them flow and wrap as one line.
 * `void` marks that nobody waits for the link to open.
 */
const Link = ({ text, address }: { text: string; address: string }) => (
  <TextComponent role="link" style={[styles.text, styles.link]} onPress={() => void openLink(address)}>
    {text}
  </TextComponent>
)

const styles = StyleSheet.create({
  text: { color: COLORS.DARK_TAUPE, fontSize: dw(14), lineHeight: dw(22), textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
})
