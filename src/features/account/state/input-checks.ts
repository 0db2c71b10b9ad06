export const PASSWORD_LENGTH = 8

const LOCAL = "[\\w`!#$%&'*+/=?^{|}~-]+"
const LABEL = '[A-Za-z0-9](?:[A-Za-z0-9-]*[A-Za-z0-9])?'
const EMAIL = new RegExp(`^${LOCAL}(?:\\.${LOCAL})*@(?:${LABEL}\\.)+${LABEL}$`)

export const checkEmail = (text: string) => EMAIL.test(text)
