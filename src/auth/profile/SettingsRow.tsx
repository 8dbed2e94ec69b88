import { assets } from '@/assets';
import { Icon, Typography, View } from '@/components/MD';
import type { ProfileRow } from './profileSettings';

interface SettingsRowProps extends Omit<ProfileRow, 'onClick'> {
  onClick: () => void;
}

export function SettingsRow({ title, icon, onClick, testID }: SettingsRowProps) {
  return (
    <View
      direction="row"
      alignItems="center"
      fullWidth
      spacing={2}
      clickable
      onClick={onClick}
      role="button"
      testID={testID}
    >
      <View centerCenter backgroundColor="secondary" borderRadius={4} style={styles.tile}>
        {typeof icon === 'string' ? <Icon name={icon} fontSize={25} /> : <Icon src={icon} fontSize={20} />}
      </View>
      <Typography variant="h6" weight={400} sx={styles.title}>
        {title}
      </Typography>
      <Icon src={assets.icons.light.arrow_right} fontSize={14} />
    </View>
  );
}

const styles = {
  tile: { width: 53, height: 53 },
  title: { flex: 1 },
};
