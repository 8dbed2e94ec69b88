import { assets } from '@/assets';
import { Icon, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import type { Fantaleague } from '@/store/records/auctions';

interface ListItemProps {
  auction: Fantaleague;
  onOpen: () => void;
  onOpenMenu: () => void;
}

export function ListItem({ auction, onOpen, onOpenMenu }: ListItemProps) {
  const { fantaleague_name = '', num_credits, fantateams = [] } = auction;
  const active = fantateams.filter(({ user_id }) => user_id).length;
  return (
    <View direction="row" alignItems="center">
      <View
        clickable
        onClick={onOpen}
        role="button"
        aria-label={fantaleague_name}
        flex={1}
        spacing={0.5}
        py={1.5}
      >
        <Typography variant="h6" weight={600} noWrap>
          {fantaleague_name}
        </Typography>
        <View direction="row" alignItems="center" divider spacing={1}>
          {num_credits ? (
            <View direction="row" alignItems="center" spacing={0.5}>
              <Icon src={assets.general.coin_small} fontSize={14} />
              <Typography color="textSecondary">{readLeague(auction).num_credits}</Typography>
            </View>
          ) : null}
          {fantateams.length ? (
            <Typography color="textSecondary">
              {translation.t('users_active_total', { active, total: fantateams.length })}
            </Typography>
          ) : null}
        </View>
      </View>
      <View
        clickable
        onClick={onOpenMenu}
        role="button"
        aria-label={`${translation.t('settings_label')}: ${fantaleague_name}`}
        centerCenter
        style={{ width: 44, height: 44 }}
      >
        <Icon name="more_vert" fontSize={24} />
      </View>
    </View>
  );
}
