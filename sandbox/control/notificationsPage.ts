/*
 * Builds, once when the module loads, a static page that lists sample notifications as buttons and
 * hands the tapped one to the sandbox. The same array is used twice: row makes the visible
 * buttons, and a JSON copy with only where and text goes into the page's script. A click posts the
 * payload at the button's index to /control/push and reads apps from the answer. A number above 0
 * reports that the app has opened it, 0 offers a link to open the app, and a failed request says
 * that the sandbox does not respond.
 */
import type { AppScreenName } from '@/navigation';

/**
 * One entry feeds two readers: title, text and time are shown on the button, while text and where
 * travel in the payload. An app that gets the payload therefore learns neither title nor time.
 */
interface PhoneNotification {
  title: string;
  /**
   * Stands on the button and also, as JSON, inside the page's script element, so it must not
   * contain a closing script tag.
   */
  text: string;
  /** As the phone shows it. */
  time: string;
  /** The page that a tap opens. */
  where: AppScreenName;
}

/**
 * The order here is the order on the page. Position is also the only link between a button and its
 * payload: the third button sends payloads[2], the one for 'BRV Formazione'. Entries can be added
 * or moved freely as long as buttons and payloads are both made from the whole array in the same
 * order. The times are fixed words and do not age while the page is open.
 */
const notifications: PhoneNotification[] = [
  {
    title: 'Fischio d’inizio!',
    text: 'La giornata è cominciata: segui i tuoi minuto per minuto.',
    time: 'ora',
    where: 'Match Day',
  },
  {
    title: 'Notizie dalla tua rosa',
    text: 'Un tuo giocatore rischia la panchina: leggi perché.',
    time: '6 min',
    where: 'newsInboxPage',
  },
  {
    title: 'Ti manca la formazione',
    text: 'Si gioca tra due ore e hai ancora undici maglie da assegnare.',
    time: '25 min',
    where: 'BRV Formazione',
  },
  {
    title: 'Lega importata',
    text: 'Rose e crediti sono al loro posto: scegli la lega da seguire.',
    time: '40 min',
    where: 'Leghe',
  },
  {
    title: 'La tua stagione è pronta',
    text: 'Classifica, calendario e consigli per la lega che segui.',
    time: '1 h',
    where: 'Stagione',
  },
  {
    title: 'Hai una strategia in sospeso',
    text: 'L’asta si avvicina: riprendi le tue fasce da dove eri rimasto.',
    time: '2 h',
    where: 'Strategie',
  },
  {
    title: 'Il mercato è aperto',
    text: 'Hai tempo fino a domani sera per cambiare la squadra.',
    time: '3 h',
    where: 'Mercato',
  },
  {
    title: 'Giornata calcolata',
    text: 'Scopri com’è finita la tua partita e quanto hai guadagnato.',
    time: '8 h',
    where: 'Recap Giornata',
  },
  {
    title: 'Il tuo club ti aspetta',
    text: 'Torna in sede: c’è da fare prima della prossima partita.',
    time: 'ieri',
    where: 'Brivolo Manager',
  },
  {
    title: 'Decidi tu, mister',
    text: 'Lo spogliatoio vuole una risposta entro stasera.',
    time: 'ieri',
    where: 'ManagerialChoices',
  },
  {
    title: 'Nuovi obiettivi',
    text: 'Tre traguardi da raggiungere questa settimana, ognuno con il suo premio.',
    time: 'ieri',
    where: 'Quests',
  },
  {
    title: 'L’osservatore è tornato',
    text: 'Ha visto qualcuno che può fare al caso tuo.',
    time: 'lun',
    where: 'Scouting',
  },
  {
    title: 'Si è liberato un posto',
    text: 'Entra in una stanza e sfida altri allenatori.',
    time: 'lun',
    where: 'Rooms',
  },
  {
    title: 'Come ti chiami?',
    text: 'Scegli il nome con cui ti vedono gli altri.',
    time: 'dom',
    where: 'Profilo',
  },
];

/**
 * The values go into the markup as they are, so they have to be plain words: the browser would
 * read an angle bracket as markup. Each row holds exactly one button, because the script counts
 * the page's buttons to find the payload.
 */
const row = ({ title, text, time }: PhoneNotification) => `
    <li><button>
      <span class="source">Brivolo<time>${time}</time></span>
      <strong>${title}</strong>
      <span>${text}</span>
    </button></li>`;

/**
 * Stands in for a phone's list of notifications: what the services would send, each of which the open apps get when it
 * is tapped.
 */
export const notificationsPage = `<!doctype html>
<html lang="it">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Notifiche · Brivolo</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 0 auto; max-width: 420px; padding: 20px 12px 96px; font: 15px/1.4 system-ui, sans-serif;
    background: #15095f; color: #f4f2ff }
  h1 { margin: 0 4px; font-size: 24px }
  p { margin: 4px 4px 16px; color: #bdb6ee }
  ul { margin: 0; padding: 0; list-style: none; display: grid; gap: 8px }
  button { width: 100%; padding: 12px; border: 0; border-radius: 16px; display: grid; gap: 2px; font: inherit;
    text-align: left; background: #251a86; color: #bdb6ee; cursor: pointer }
  button:hover, button:active { background: #33279c }
  :focus-visible { outline: 2px solid #c8f542; outline-offset: 2px }
  strong { font-size: 16px; color: #f4f2ff }
  .source { display: flex; justify-content: space-between; font-size: 13px }
  output { position: fixed; inset: auto 0 0; padding: 16px; text-align: center; background: #0f0648; color: #f4f2ff }
  output:empty { display: none }
  a { color: #c8f542 }
</style>
<h1>Notifiche</h1>
<p>Nella sandbox questa pagina fa le veci del telefono. Entra nell’app in un’altra finestra, poi tocca una notifica.</p>
<ul>${notifications.map(row).join('')}
</ul>
<output></output>
<script>
  const payloads = ${JSON.stringify(notifications.map(({ where, text }) => ({ type: 'navigate', where, text })))};
  const output = document.querySelector('output');
  const hand = (payload) => fetch('/control/push', { method: 'POST', body: JSON.stringify(payload) });
  document.querySelectorAll('button').forEach((button, index) => {
    button.onclick = async () => {
      output.textContent = '';
      const { apps } = await hand(payloads[index]).then((reply) => reply.json(), () => ({}));
      if (apps) output.textContent = 'Aperta nell’app: torna alla sua finestra.';
      else if (apps === 0) output.innerHTML = 'Nessuna app è aperta. <a href="/" target="_blank">Aprila</a> ed entra.';
      else output.textContent = 'La sandbox non risponde.';
    };
  });
</script>
</html>
`;
