import { Icon, type PictureSource, rgba, Typography, theme, View } from '@/components/MD';

interface ButtonBannerProps {
  title: string;
  description: string;
  icon: PictureSource;
  onClick: () => void;
  testID?: string;
}

/** One way to start something, over the whole width. */
export function ButtonBanner({ title, description, icon, onClick, testID }: ButtonBannerProps) {
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      fullWidth
      spacing={1}
      p={2}
      borderRadius={theme.borders.borderRadius.card}
      backgroundColor={rgba('black', 0.8)}
      testID={testID}
    >
      <View direction="row" alignItems="center" spacing={1.5}>
        <Icon src={icon} fontSize={24} />
        <View flex={1}>
          <Typography variant="h5">{title}</Typography>
        </View>
        <Icon name="arrow_forward" fontSize={24} />
      </View>
      <Typography align="center">{description}</Typography>
    </View>
  );
}
