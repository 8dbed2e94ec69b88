import { useState } from 'react';
import { assets } from '@/assets';
import { ActionButton, ProfileIcon, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AdviceRequest } from '@/store/records/creators';
import type { ProbableLineups } from '@/store/records/seasons';
import { TeamPlayersDialog } from './TeamPlayersDialog';

interface AskerHeaderProps {
  request: AdviceRequest;
  /** Creators may look at the asker's whole squad. */
  isCreator: boolean;
  probabili?: ProbableLineups;
}

/** Whose request it is. */
export function AskerHeader({ request, isCreator, probabili }: AskerHeaderProps) {
  const { advice_type, advice_data, app_user } = request;
  const { season_team_id, isMantra } = advice_data;
  const [showsTeam, setShowsTeam] = useState(false);
  const { t } = translation;
  const username = app_user.username || t('anonymous_user_label');
  return (
    // Leaves the corner to the X.
    <View direction="row" alignItems="center" spacing={1} wrap fullWidth pl={1} pr={5} pt={0.5}>
      <View direction="row" alignItems="center" spacing={1} flex={1} minWidth={120} minHeight={44}>
        <ProfileIcon name={app_user.username} image={app_user.profile_image} size={35} />
        <Typography variant="h5" role="heading" noWrap style={{ flexShrink: 1 }}>
          {username}
        </Typography>
      </View>
      {isCreator && season_team_id && advice_type !== 'formazione' ? (
        <>
          <ActionButton
            iconSrc={assets.icons.light.barrier}
            color="secondary"
            px={1}
            text={t('view_team_button_text')}
            title={t('view_team_button_title') + username}
            onClick={() => setShowsTeam(true)}
            testID="advice-team"
          />
          <TeamPlayersDialog
            open={showsTeam}
            season_team_id={season_team_id}
            handleCloseDialog={() => setShowsTeam(false)}
            isMantra={isMantra}
            probabili={probabili}
            title={t('team_of_user', { username })}
          />
        </>
      ) : null}
    </View>
  );
}
