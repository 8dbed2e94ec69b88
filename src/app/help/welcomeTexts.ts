/*
 * Holds the welcome shown for a section: title, icon, text and the video that goes with it, looked
 * up by a string key. The titles are translated when the module loads, so they keep the language
 * of that moment. A key without an entry gives undefined, which the record's type makes callers
 * handle.
 */
import { assets, type Picture } from '@/assets';
import { translation } from '@/i18n';
import { type Video, videos } from './videos';

export interface WelcomeTexts {
  title: string;
  icon: Picture;
  /** Italian in every language, with its main points between "highlight" tags. */
  description: string;
  /**
   * The very entry of `videos`, picked by index: 0 for `welcome_strategy`, 3 for `welcome_asta`.
   * Reordering that list would change which video a welcome leads to.
   */
  video: Video;
}

/**
 * The icons come from the same coloured set that the home's links use.
 */
const { colored } = assets.icons;

/** What a section says to whoever opens it for the first time, by the key that `tutorialChecked` remembers. */
export const welcomeTexts: Readonly<Record<string, WelcomeTexts | undefined>> = {
  welcome_strategy: {
    title: translation.t('welcome_asta_cap_title'),
    icon: colored.giocatori,
    video: videos[0],
    description: `In questa sezione <highlight>prepari la tua asta</highlight>.

Per ogni giocatore puoi decidere <highlight>fascia, prezzo massimo, budget, note e indici</highlight>.

Vuoi risparmiare ore di lavoro? <highlight>Importa tutte le fasce dei creators</highlight> più seguiti e poi ritoccale come preferisci.

Puoi anche dividere il <highlight>budget per ruolo</highlight>, leggere la <highlight>guida all’asta</highlight> e <highlight>simulare una rosa</highlight> realistica, da costruire poi durante l’asta.`,
  },
  welcome_asta: {
    title: translation.t('welcome_asta_title'),
    icon: colored.asta,
    video: videos[3],
    description: `Da qui <highlight>gestisci tutte le tue aste</highlight>.

Hai tutto sotto controllo: <highlight>avversari, crediti, strategia, obiettivi, giocatori rimasti, prezzi, andamento dell’asta</highlight> e altro ancora.

Puoi <highlight>usarla solo per te</highlight>, oppure invitare gli amici e <highlight>fare l’asta live direttamente nell’app</highlight>: il banditore non serve più.

Qualunque siano le regole della tua lega, <highlight>l’asta è tutta personalizzabile</highlight>.

Se hai un dubbio, guarda il tutorial.`,
  },
};
