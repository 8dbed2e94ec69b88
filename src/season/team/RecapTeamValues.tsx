import { assets } from '@/assets';
import { Icon, Typography, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';

interface RecapTeamValuesProps {
  getValue: (field: 'deployability' | 'fmv' | 'fmv_5', mode: 'avg' | 'sum') => string;
}

const rows = [
  { icon: 'ranking', label: 'average_starting_position_index', field: 'deployability', mode: 'avg' },
  { icon: 'graph', label: 'projected_fanta_media_starters', field: 'fmv', mode: 'sum' },
  { icon: 'local_police', label: 'projected_fanta_media_last_5', field: 'fmv_5', mode: 'sum' },
] as const;

/** What a lineup promises. */
export function RecapTeamValues({ getValue }: RecapTeamValuesProps) {
  return (
    <View p={2} pt={0} spacing={1}>
      <ViewHeader icon={assets.icons.light.graph} title={translation.t('recap_label')} size="small" px={0} />
      {rows.map(({ icon, label, field, mode }) => (
        <View key={field} direction="row" alignItems="center" spacing={1}>
          <Icon src={assets.icons.light[icon]} fontSize={14} />
          <View flex1>
            <Typography align="left">{translation.t(label)}</Typography>
          </View>
          <Typography variant="h5" testID={`recap-${field}`}>
            {getValue(field, mode)}
          </Typography>
        </View>
      ))}
    </View>
  );
}
