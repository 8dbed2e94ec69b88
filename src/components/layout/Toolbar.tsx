import { Icon, Typography, View } from '@/components/MD';

interface ToolbarProps {
  /** Names the page that the back control leads to. */
  title: string;
  navigation?: { goBack(): void };
  onBack?: () => void;
}

export function Toolbar({ title, navigation, onBack }: ToolbarProps) {
  return (
    <View direction="row" alignItems="center" minHeight={50} px={1}>
      <View
        direction="row"
        alignItems="center"
        minHeight={44}
        clickable
        onClick={onBack ?? (() => navigation?.goBack())}
        testID={`navigationID-${title}`}
      >
        {navigation && <Icon name="arrow_back_ios" fontSize={20} />}
        <Typography variant="h6" weight={400} color="white">
          {title}
        </Typography>
      </View>
    </View>
  );
}
