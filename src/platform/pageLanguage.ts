/** A browser's page says which language it is in; phones know it from the system. */
export function setPageLanguage(_code: string) {}
