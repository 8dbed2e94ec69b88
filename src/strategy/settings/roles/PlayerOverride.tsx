import { Pressable } from 'react-native';
import { RoleIcon, Switch, Typography, theme, View } from '@/components/MD';
import type { OverridablePlayer } from '@/store/records/playerOverridable';

interface PlayerOverrideProps {
  player: OverridablePlayer;
  isChanged: boolean;
  disabled: boolean;
  onToggle: () => void;
}

export function PlayerOverride({ player, isChanged, disabled, onToggle }: PlayerOverrideProps) {
  const { player_id, name, role, change } = player;
  return (
    <View
      direction="row"
      alignItems="center"
      spacing={1}
      px={1}
      minHeight={44}
      clickable={!disabled}
      onClick={onToggle}
      accessible={false}
      focusable={false}
      opacity={disabled ? 0.5 : 1}
    >
      <Typography noWrap style={{ flex: 1 }}>
        {name}
      </Typography>
      <RoleIcon position={role} unselected={isChanged} />
      {/* Keeps a press on the switch from reaching the row, which would take it back. */}
      <Pressable accessible={false} tabIndex={-1}>
        <Switch
          checked={isChanged}
          disabled={disabled}
          color={theme.specific.roles[change]}
          onChange={onToggle}
          aria-label={`${name}: ${change}`}
          testID={`role-switch-${player_id}`}
        />
      </Pressable>
      <RoleIcon position={change} unselected={!isChanged} />
    </View>
  );
}
