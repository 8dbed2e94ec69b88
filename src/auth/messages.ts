const ANOTHER_WAY_IN =
  'assicurati di accedere con la stessa modalità poichè l\'accesso con Google e "Email e Password" sono due login distinti';

/** Shown in Italian whatever the app's language. */
export const EMAIL_TAKEN = `Email già in uso. Utilizza la pagina di login oppure se hai precedentemente utilizzato il bottone Google per accedere, ${ANOTHER_WAY_IN}`;
export const WRONG_CREDENTIALS = `Email e/o password non corrette. Se hai precedentemente utilizzato il bottone Google per accedere, ${ANOTHER_WAY_IN}`;
export const EMPTY_CREDENTIALS = 'Email e Password non possono essere vuoti';
export const PASSWORDS_DIFFER = 'Errore - Le password non coincidono';
export const PROVIDER_FAILED = 'Error - Please retry later';

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
