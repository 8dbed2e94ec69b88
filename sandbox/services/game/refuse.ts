/** The game refuses in an ordinary reply; which of the two marks the app reads differs from page to page. */
export const refuse = (errorCode: string, errorText: string) => ({ errorCode, error: errorCode, errorText });
