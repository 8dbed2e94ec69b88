/*
 * Lays out the home's shortcuts as a wrapping grid of small tiles. The list pairs each tile's text
 * and icon with what a tap does, and a single loop draws them all, so a new shortcut needs just a
 * new entry. Most of them open a page through the navigator, while the auctions are a tab beside
 * the home and go through `openTab`.
 */
import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { assets, type Picture } from '@/assets';
import { LinkTile } from '@/components/layout/LinkTile';
import { readableWidth, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { tabNames } from '../tabs/tabNames';

/**
 * `title` serves as text key, React key and end of the test id, as in `home-auction_tab`, so no
 * two links may share it.
 */
interface QuickLink {
  title: TextKey;
  icon: Picture;
  open: () => void;
}

interface QuickLinksProps {
  /**
   * Handed to the pages that are opened with a `from`; the data, goalkeeper pairing and Serie A
   * links pass none.
   */
  from: string;
  /** Switches between the tabs that the home is one of. */
  openTab: (tab: string) => void;
}

const { colored, light } = assets.icons;

export function QuickLinks({ from, openTab }: QuickLinksProps) {
  const { navigate } = useNavigation();
  const { width } = useWindowDimensions();
  // Sized for five tiles in a row: a column of 384 px gives (384 - 64) / 5 = 64 each, and the ten
  // links fill two rows.
  const tileWidth = (readableWidth(width) - 64) / 5;
  // Built anew at each render, since the functions close over `from`, `navigate` and `openTab`.
  const links: QuickLink[] = [
    {
      title: 'auction_tab',
      icon: colored.gavel,
      open: () => openTab(tabNames.auctions),
    },
    { title: 'auction_guide_label', icon: colored.jersey, open: () => navigate('Guida', { from }) },
    { title: 'advice_page_title', icon: colored.email, open: () => navigate('Consigli', { from }) },
    { title: 'data_label', icon: colored.ranking, open: () => navigate('Dati') },
    { title: 'probable_lineups_title', icon: colored.line_up, open: () => navigate('Probabili', { from }) },
    { title: 'matchings', icon: colored.giocatori, open: () => navigate('Abbinamento Portieri') },
    {
      title: 'simulate_auction_title',
      icon: colored.performance,
      open: () => navigate('Simulazione', { from }),
    },
    { title: 'exchange_title', icon: colored.scale, open: () => navigate('Comparatore', { from }) },
    { title: 'serie_a_title', icon: light.serie_a, open: () => navigate('Serie A') },
    { title: 'tutorials_label', icon: colored.video, open: () => navigate('Tutorial', { from }) },
  ];
  return (
    <View direction="row" wrap spacing={1}>
      {links.map(({ title, icon, open }) => (
        <LinkTile
          key={title}
          title={translation.t(title)}
          icon={icon}
          width={tileWidth}
          onClick={open}
          testID={`home-${title}`}
        />
      ))}
    </View>
  );
}
