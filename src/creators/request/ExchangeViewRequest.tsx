import { Input, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { unwrap } from '@/plain/rows';
import { CardTable } from '@/players/table/CardTable';
import type { PlayerWithStats } from '@/store/records/players';
import { getExchangePlayers } from '../rules/getExchangePlayers';
import type { Exchange } from './adviceData';

interface ExchangeViewRequestProps {
  exchange: Exchange;
  setExchange: (exchange: Exchange) => void;
  players: readonly PlayerWithStats[];
  isMantra: boolean;
}

const sides: readonly { title: TextKey; placeholder: TextKey }[] = [
  { title: 'exchange_my_players_label', placeholder: 'choose_your_players_label' },
  { title: 'exchange_their_players_label', placeholder: 'follow_your_player' },
];

/** Whom the person would give for whom. */
export function ExchangeViewRequest({ exchange, setExchange, players, isMantra }: ExchangeViewRequestProps) {
  const { rows, columns } = getExchangePlayers(isMantra, unwrap(players, 'player_id'), { players: exchange });

  function change(changed: number, edit: (ids: string[]) => string[]) {
    const [gives, gets] = exchange;
    setExchange(changed === 0 ? [edit(gives), gets] : [gives, edit(gets)]);
  }
  return (
    <View spacing={3}>
      {sides.map(({ title, placeholder }, side) => (
        <View key={title} spacing={1}>
          <Typography variant="h6" uppercase align="center">
            {translation.t(title)}
          </Typography>
          <Input
            type="autocomplete"
            isCardTableModal
            isMantra={isMantra}
            fullWidth
            options={players}
            optionLabel="name"
            placeholder={translation.t(placeholder)}
            icon="search"
            onChange={(_, player) =>
              player && change(side, (ids) => [...new Set([...ids, player.player_id])])
            }
            testID={`advice-exchange-${side}`}
          />
          <CardTable
            skipOrder
            fullWidth
            virtual={false}
            clickableRow={false}
            showHeader={false}
            isMantra={isMantra}
            rows={rows[side]}
            columns={columns}
            onRowUpdate={(...[event, player_id]) => {
              if (event === 'delete') change(side, (ids) => ids.filter((id) => id !== player_id));
            }}
            testID={`advice-exchange-${side}`}
          />
        </View>
      ))}
    </View>
  );
}
