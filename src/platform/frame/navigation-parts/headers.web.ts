/** Every screen draws its own header. */
export const Header = () => null
export const HeaderContainer = Header
