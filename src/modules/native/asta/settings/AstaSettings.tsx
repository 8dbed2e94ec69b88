import type { ReactNode } from 'react';
import { Accordion, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { RuleSet } from '@/store/records/players';
import { RoleSwitches, type RoleSwitchesProps } from '@/strategy/playerRoles';
import { RosterFields } from './RosterFields';
import { RulesFields } from './RulesFields';
import type { SettingsDraft } from './settingsDraft';

export interface AstaSettingsProps {
  /** Absent while the auction is only being created: nobody can watch it yet, and all players can be bought. */
  fantaleague_id?: string;
  asta_type: RuleSet;
  draft: SettingsDraft;
  onChange: (edits: Partial<SettingsDraft>) => void;
  /** The choice for players with two roles. */
  roles: RoleSwitchesProps;
  /** What stands between the rosters and the rules of bidding. */
  children?: ReactNode;
}

/** The rules of an auction. Whoever shows them decides when they are saved. */
export function AstaSettings({ roles, children, ...settings }: AstaSettingsProps) {
  const { asta_type, draft, onChange } = settings;
  return (
    <View spacing={3} divider>
      <RosterFields asta_type={asta_type} roster={draft.roster} onChange={(roster) => onChange({ roster })} />
      {children}
      <RulesFields {...settings} />
      <Accordion
        summaryText={translation.t('change_player_role_label')}
        capitalizeSummaryText
        testID="auction-roles"
      >
        <RoleSwitches {...roles} />
      </Accordion>
    </View>
  );
}
