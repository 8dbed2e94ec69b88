import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { assets, type Picture } from '@/assets';
import { Icon, readableWidth, rgba, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { tabNames } from '../tabs/tabNames';

interface QuickLink {
  title: TextKey;
  icon: Picture;
  open: () => void;
}

interface QuickLinksProps {
  from: string;
  /** Switches between the tabs that the home is one of. */
  openTab: (tab: string) => void;
}

const { colored, light } = assets.icons;

export function QuickLinks({ from, openTab }: QuickLinksProps) {
  const { navigate } = useNavigation();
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
      {links.map((link) => (
        <QuickLinkTile key={link.title} {...link} />
      ))}
    </View>
  );
}

function QuickLinkTile({ title, icon, open }: QuickLink) {
  const { width } = useWindowDimensions();
  const tileWidth = (readableWidth(width) - 64) / 5;
  return (
    <View clickable onClick={open} accessibilityRole="button" testID={`home-${title}`}>
      <View
        backgroundColor="#5C03BA"
        backgroundColor2="#1E096B"
        borderRadius={3}
        borderWidth={2}
        borderStyle="solid"
        borderColor={rgba('white', 0.2)}
        alignItems="center"
        style={{ width: tileWidth, height: 56, paddingTop: 0.75 }}
      >
        <Icon src={icon} fontSize={18} />
        {/* Room for two lines, so that the icons of a row stand level. */}
        <View justify="center" flex1>
          <Typography
            variant="h9"
            fontSize={Math.min(9, tileWidth / LONGEST_WORD)}
            color="white"
            align="center"
            maxLines={2}
          >
            {translation.t(title)}
          </Typography>
        </View>
      </View>
    </View>
  );
}

/** The width that the longest word of a title takes, with the border, in multiples of the text's size. */
const LONGEST_WORD = 6.65;
