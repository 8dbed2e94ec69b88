import { mapTeams } from '@/store/records/teams';
import { TeamWithColor } from '../TeamWithColor/TeamWithColor';
import { ToggleButton } from '../ToggleButtonGroup/ToggleButton';
import { ToggleButtonGroup } from '../ToggleButtonGroup/ToggleButtonGroup';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { FilterToggle } from './FilterDescriptor';

type Selection = string | readonly string[];

interface SelectionFilterProps {
  /** One value when `exclusive`, else a list. */
  selected?: Selection | null;
  toggles: readonly FilterToggle[];
  exclusive?: boolean;
  badges?: Readonly<Record<string, number | undefined>>;
  onChange?: (selection: Selection, sameSelection: Selection) => void;
  wrap?: boolean;
}

/** One group of toggles. The caller keeps what is selected. */
export function SelectionFilter({
  selected,
  toggles,
  exclusive = false,
  badges,
  onChange,
  wrap = true,
}: SelectionFilterProps) {
  const isSelected = (value: string) =>
    exclusive ? value === selected : Array.isArray(selected) && selected.includes(value);
  return (
    <ToggleButtonGroup<Selection>
      exclusive={exclusive}
      wrap={wrap}
      border="none"
      value={selected}
      onChange={(_, next) => onChange?.(next, next)}
    >
      {toggles.map((toggle) => (
        <ToggleButton
          key={toggle.value}
          value={toggle.value}
          testID={toggle.testID}
          minWidth={45}
          centerCenter
        >
          <Face toggle={toggle} isSelected={isSelected(toggle.value)} count={badges?.[toggle.value]} />
        </ToggleButton>
      ))}
    </ToggleButtonGroup>
  );
}

interface FaceProps {
  toggle: FilterToggle;
  isSelected: boolean;
  count?: number;
}

function Face({ toggle: { type, value, label }, isSelected, count = 0 }: FaceProps) {
  if (type === 'team') {
    return <TeamWithColor team={mapTeams[value]} logo="official" logoSize={30} noText noBackground />;
  }
  return (
    <View direction="row" spacing={0.5} alignItems="center">
      <Typography noWrap color={isSelected ? 'black' : 'light'}>
        {label}
      </Typography>
      {count > 0 ? (
        <View
          centerCenter
          gradient="error"
          borderRadius={100}
          px={0.5}
          style={{ minWidth: 15, minHeight: 15 }}
        >
          <Typography variant="body3" color={theme.palette.text.strong}>
            {count}
          </Typography>
        </View>
      ) : null}
    </View>
  );
}
