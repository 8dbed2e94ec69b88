import { ActivityIndicator } from 'react-native';
import { Icon, IconButton, mainColor, TextField, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { getFasciaColor, getFasciaName } from '../../tiers';
import { isOwnTier } from './tierNames';

interface TierNameRowProps {
  fascia: number;
  name: string;
  /** In px. */
  columnWidth: number;
  isLeaving: boolean;
  onRename: (name: string) => void;
  onLeaveField: () => void;
  onRemove: () => void;
}

export function TierNameRow(props: TierNameRowProps) {
  const { fascia, name, columnWidth, isLeaving, onRename, onLeaveField, onRemove } = props;
  const isOwn = isOwnTier(fascia);
  return (
    <View direction="row" alignItems="center" spacing={1} minHeight={44}>
      <View direction="row" alignItems="center" spacing={0.5} style={{ width: 32 }}>
        <Typography variant="h7">{fascia}</Typography>
        <View
          backgroundColor={mainColor(theme.palette, getFasciaColor(fascia))}
          borderRadius={2}
          style={{ width: 8, height: 8 }}
        />
      </View>
      {isOwn ? null : (
        <Typography noWrap style={{ width: columnWidth, opacity: 0.5 }}>
          {getFasciaName(fascia, true)}
        </Typography>
      )}
      <TextField
        size="medium"
        margin="none"
        flex1
        value={name}
        disabled={isLeaving}
        onChange={({ value }) => onRename(value)}
        onEndTyping={onLeaveField}
        aria-label={`${translation.t('tier_label')} ${fascia}`}
        testID={`tier-name-${fascia}`}
      />
      {isOwn ? (
        <View centerCenter style={{ width: 36 }}>
          {isLeaving ? (
            <ActivityIndicator size="small" color={theme.palette.text.secondary} />
          ) : (
            <IconButton
              p={1}
              onClick={onRemove}
              aria-label={`${translation.t('tier_label')} ${fascia}: rimuovi`}
              testID={`remove-tier-${fascia}`}
            >
              <Icon name="delete" fontSize={18} />
            </IconButton>
          )}
        </View>
      ) : null}
    </View>
  );
}
