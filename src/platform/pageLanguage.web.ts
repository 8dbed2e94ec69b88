/** So that screen readers pronounce the texts rightly, and nobody offers to translate them. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}
