import { assets, type Picture } from '@/assets';
import { Icon, Typography, View } from '@/components/MD';
import { startCase } from '@/i18n/startCase';
import type { Fantaleague } from '@/store/records/auctions';

interface LiveAuctionRowProps {
  auction: Fantaleague;
  onClick: () => void;
}

const { light } = assets.icons;

export function LiveAuctionRow({ auction, onClick }: LiveAuctionRowProps) {
  const { fantaleague_name, num_teams, asta_type, num_credits } = auction;
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      aria-label={fantaleague_name}
      direction="row"
      alignItems="center"
      spacing={1.5}
      fullWidth
      minHeight={60}
      px={2.5}
      borderRadius={30}
      backgroundColor="secondary"
    >
      <View flex={1}>
        <Typography variant="h7" maxLines={2}>
          {fantaleague_name}
        </Typography>
      </View>
      <Figure icon={light.users} value={num_teams} />
      <Figure icon={light.gavel} value={asta_type && startCase(asta_type)} />
      <Figure icon={light.coin} value={num_credits} />
    </View>
  );
}

function Figure({ icon, value }: { icon: Picture; value?: string | number }) {
  if (value === undefined) return null;
  return (
    <View direction="row" alignItems="center" spacing={0.5}>
      <Icon src={icon} fontSize={14} />
      <Typography>{value}</Typography>
    </View>
  );
}
