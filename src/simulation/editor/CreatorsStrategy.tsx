import { Typography } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';

/** Says whose strategy the squad is made with, unless it is the person's own: those stand in the chips above. */
export function CreatorsStrategy({ strategy: { strategy_name, app_user } }: { strategy: Strategy }) {
  if (!app_user) return null;
  return (
    <Typography variant="h7" align="center">
      {translation.t('squad_with_creator_text', { strategy: strategy_name, creator: app_user.username })}
    </Typography>
  );
}
