import { useState } from 'react';
import { theme, View } from '@/components/MD';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { isMine } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';
import { OverrideSettings, type SettingsElement } from '@/strategy/OverrideSettings';
import { changeAuction, entriesFor } from './auctionMenu';
import { ListItem } from './ListItem';

interface CardListProps {
  list: readonly Fantaleague[];
  onOpen: (auction: Fantaleague) => void;
}

/** Auctions, each with its menu. */
export function CardList({ list, onOpen }: CardListProps) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const [edited, setEdited] = useState<Fantaleague>();
  const close = () => setEdited(undefined);

  const open: SettingsElement | null = edited
    ? {
        elementType: 'asta',
        // Those that the room goes by: confirmed unchanged, they leave the teams' as they are.
        element: { ...edited, num_credits: readLeague(edited).num_credits },
        isGuest: !isMine(edited.admin_id, uid),
        ownerId: edited.fantaleague_id,
        async handleActionClick(request) {
          await changeAuction(edited, request);
          // Another auction's menu may be open by now.
          setEdited((current) => (current === edited ? undefined : current));
        },
      }
    : null;

  return (
    <>
      <View
        divider
        fullWidth
        px={1.5}
        borderRadius={theme.borders.borderRadius.card}
        backgroundColor="secondary"
      >
        {list.map((auction) => (
          <ListItem
            key={auction.fantaleague_id}
            auction={auction}
            onOpen={() => onOpen(auction)}
            onOpenMenu={() => setEdited(auction)}
          />
        ))}
      </View>
      <OverrideSettings
        open={open}
        onCloseModal={close}
        settingsList={edited ? entriesFor(uid, edited) : []}
      />
    </>
  );
}
