import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { LinkTile } from '@/components/layout/LinkTile';
import { readableWidth, View } from '@/components/MD';
import { translation } from '@/i18n';

const { colored } = assets.icons;

/** What helps to prepare an auction. */
export function AuctionLinks({ from }: { from: string }) {
  const { navigate } = useNavigation();
  const { width } = useWindowDimensions();
  const links = [
    { title: 'data_label', icon: colored.ranking, open: () => navigate('Dati') },
    { title: 'auction_guide_label', icon: colored.line_up, open: () => navigate('Guida', { from }) },
    {
      title: 'simulate_auction_title',
      icon: colored.performance,
      open: () => navigate('Simulazione', { from }),
    },
    { title: 'budget_cardtable_header', icon: colored.pie_chart, open: () => navigate('Budget', { from }) },
  ] as const;
  return (
    <View direction="row" justify="space-between" px={2}>
      {links.map(({ title, icon, open }) => (
        <LinkTile
          key={title}
          title={translation.t(title)}
          icon={icon}
          width={(readableWidth(width) - 72) / links.length}
          onClick={open}
          testID={`auctions-${title}`}
        />
      ))}
    </View>
  );
}
