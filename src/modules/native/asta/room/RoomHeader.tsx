import { useNavigation } from '@react-navigation/native';
import { Toolbar } from '@/components/layout/Toolbar';
import { Icon, IconButton } from '@/components/MD';
import { translation } from '@/i18n';

interface RoomHeaderProps {
  /** The title of the page that the way back leads to. */
  from?: string;
  /** Absent for who only watches. */
  onOpenMenu?: () => void;
}

export function RoomHeader({ from, onOpenMenu }: RoomHeaderProps) {
  const navigation = useNavigation();
  const title = from || translation.t('back_button_label');
  return (
    <Toolbar
      title={title}
      navigation={navigation}
      onBackTestID={`auction-navigationID-${title}`}
      customButtonAction={onOpenMenu && (() => <MenuButton onClick={onOpenMenu} />)}
    />
  );
}

function MenuButton({ onClick }: { onClick: () => void }) {
  return (
    <IconButton
      onClick={onClick}
      backgroundColor="transparent"
      aria-label={translation.t('auction_settings_label')}
      style={menuButton}
      testID="settings-btn-asta-AV"
    >
      <Icon name="settings" fontSize={26} color="white" />
    </IconButton>
  );
}

const menuButton = { width: 44, height: 44 };
