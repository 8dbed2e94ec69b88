/*
 * Lays out a bar with a select for the formation and a link to the rules. The caller holds the
 * formation: a choice is reported through `onChangeFormation` and shows once it comes back as
 * `formation`. The link sets a flag in the store, on which `GameWrapper` draws the rules.
 */
import { fillUnder, Icon, Input, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { classicActiveModules } from '@/lineup/modules/classicModules';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import { useAppDispatch } from '@/store/hooks';
import { setShowRules } from '@/store/slices/matches';

interface CreateTeamHeaderProps {
  /** Without it there is nothing to choose. */
  formation?: FormationModule;
  /**
   * The input's event comes first and the chosen formation second; `CreateBRVTeamView` ignores the
   * event.
   */
  onChangeFormation?: (event: unknown, formation: FormationModule) => void;
}

/** Stands above the pitch of a team that is put together. */
export function CreateTeamHeader({ formation, onChangeFormation }: CreateTeamHeaderProps) {
  const dispatch = useAppDispatch();
  // Without a formation the link is the sole child, and `space-between` would put it at the start
  // of the row; `flex-end` keeps it at the right.
  return (
    <View
      direction="row"
      alignItems="center"
      justify={formation ? 'space-between' : 'flex-end'}
      backgroundColor={fillUnder('white', theme.palette.wisdom.main)}
      borderRadius={2}
      p={1}
    >
      {formation ? (
        <Input
          type="select"
          size="large"
          minWidth={120}
          options={classicActiveModules}
          value={formation}
          onChange={onChangeFormation}
          placeholder={translation.t('module_label')}
          backgroundColor={rgba('black', 0.5)}
          borderColor={rgba('#eee', 0.7)}
          testID="team-formation"
        />
      ) : null}
      <View
        direction="row"
        alignItems="center"
        spacing={0.5}
        minHeight={44}
        px={1}
        clickable
        onClick={() => dispatch(setShowRules(true))}
        role="button"
        testID="team-rules"
      >
        <Icon name="info" fontSize={18} />
        <Typography variant="h8" underline>
          {translation.t('rules_title')}
        </Typography>
      </View>
    </View>
  );
}
