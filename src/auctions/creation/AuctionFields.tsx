import { assets } from '@/assets';
import { GroupButtons, TextField, View } from '@/components/MD';
import { translation } from '@/i18n';
import { SettingHeading, SettingWithGroupButton } from '@/modules/native/asta/settingsForm';
import { selectAstaTypeOpt } from '@/modules/shared/asta/records/options';
import { type NewAuction, withType } from './NewAuction';

interface AuctionFieldsProps {
  auction: NewAuction;
  onChange: (change: (auction: NewAuction) => NewAuction) => void;
  nameError: string | null;
}

/** What stays as the league begins, and its name. */
export function AuctionFields({ auction, onChange, nameError }: AuctionFieldsProps) {
  return (
    <View spacing={3}>
      <View spacing={1}>
        <SettingHeading icon={assets.icons.light.edit} title={translation.t('auction_name')} />
        <TextField
          fullWidth
          size="large"
          margin="none"
          value={auction.fantaleague_name}
          error={nameError}
          onChange={({ value }) => onChange((current) => ({ ...current, fantaleague_name: value }))}
          aria-label={translation.t('auction_name')}
          testID="auction-name"
        />
      </View>
      <SettingWithGroupButton
        title={translation.t('league_type_title')}
        icon={assets.icons.light.cup}
        buttons={selectAstaTypeOpt}
        value={auction.asta_type}
        onChange={(type) => onChange((current) => withType(current, type))}
      />
      <View spacing={1}>
        <SettingHeading icon={assets.icons.light.jersey} title={translation.t('player_list_title')} />
        <View alignItems="center">
          <GroupButtons
            size={44}
            selectorColor="secondary"
            bottomWidth={120}
            buttons={[
              { id: 'serie-a', label: translation.t('serie_a_title'), testID: 'players-serie-a' },
              {
                id: 'euroleghe',
                label: translation.t('league_type_euroleagues'),
                testID: 'players-euroleghe',
              },
            ]}
            value={auction.players_list}
            onChange={(players_list) => onChange((current) => ({ ...current, players_list }))}
          />
        </View>
      </View>
    </View>
  );
}
