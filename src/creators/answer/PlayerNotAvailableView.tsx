import { assets } from '@/assets';
import { Icon, Tooltip, View } from '@/components/MD';

interface PlayerNotAvailableViewProps {
  isInjured: boolean;
  isSuspended: boolean;
  isAfrica: boolean;
}

const { medical, cards, africa } = assets.icons.light;

/** The first reason that keeps a player from playing. */
export function PlayerNotAvailableView({ isInjured, isSuspended, isAfrica }: PlayerNotAvailableViewProps) {
  const reason =
    (isInjured && { title: 'Infortunato', picture: medical }) ||
    (isSuspended && { title: 'Squalificato', picture: cards }) ||
    (isAfrica && { title: "Coppa d'Africa", picture: africa });
  if (!reason) return null;
  return (
    <View direction="row" centerCenter minWidth={30}>
      <Tooltip title={reason.title}>
        <View role="img" aria-label={reason.title}>
          <Icon src={reason.picture} fontSize={15} resizeMode="contain" />
        </View>
      </Tooltip>
    </View>
  );
}
