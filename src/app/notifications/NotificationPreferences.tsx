import { Pressable } from 'react-native';
import type { NotificationPreference } from '@/api/main/account';
import { Switch, Typography, theme, View } from '@/components/MD';
import { preferenceGroups } from './preferences';

interface NotificationPreferencesProps {
  preferences: NotificationPreference[];
  setPreferences: (preferences: NotificationPreference[]) => void;
}

const { colors, success } = theme.palette;
/** The kit's own track vanishes on a light surface while it is off. */
const trackColor = { false: colors.grey[300], true: success.main };

/** For light surfaces. */
export function NotificationPreferences({ preferences, setPreferences }: NotificationPreferencesProps) {
  function flip(id: NotificationPreference) {
    const others = preferences.filter((chosen) => chosen !== id);
    setPreferences(others.length < preferences.length ? others : [...preferences, id]);
  }

  return preferenceGroups.map(({ heading, entries }) => (
    <View key={heading ?? ''} pt={1}>
      {heading ? (
        <Typography variant="h6" weight="700" oppositeColor role="heading">
          {heading}
        </Typography>
      ) : null}
      {entries.map(([id, title]) => (
        // One control with its switch, which is the one that screen readers and keys find.
        <View
          key={id}
          clickable={id !== 'general'}
          onClick={() => flip(id)}
          accessible={false}
          focusable={false}
          direction="row"
          alignItems="center"
          spacing={2}
          minHeight={44}
        >
          <Typography variant="body2" oppositeColor style={{ flex: 1 }}>
            {title}
          </Typography>
          {/* Keeps a press on the switch from reaching the row, which would flip it back. */}
          <Pressable accessible={false} tabIndex={-1}>
            <Switch
              value={preferences.includes(id)}
              disabled={id === 'general'}
              onChange={() => flip(id)}
              trackColor={trackColor}
              aria-label={title}
              testID={`notification-${id}`}
            />
          </Pressable>
        </View>
      ))}
    </View>
  ));
}
