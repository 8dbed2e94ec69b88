/** Shown in Italian whatever the app's language. */
export const CHANGE_REFUSED = 'Modifica non salvata: sono tornati i valori di prima';
export const ACTION_FAILED = 'Operazione non riuscita. Controlla la connessione e riprova';
