import { type GlyphName, Icon, type NamedColor, rgba, Typography, View } from '@/components/MD';

interface StripTileProps {
  label: string;
  icon: GlyphName;
  /** Of the circle; a translucent one without it. */
  color?: NamedColor;
  onClick: () => void;
  testID?: string;
}

/** An entry of a row that scrolls sideways: a circle with its name below. */
export function StripTile({ label, icon, color, onClick, testID }: StripTileProps) {
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      alignItems="center"
      spacing={0.5}
      py={1.5}
      minWidth={72}
      maxWidth={72}
      // With a second line or without: the row stays as high as it is when names arrive.
      minHeight={102}
      testID={testID}
    >
      <View
        centerCenter
        borderRadius={50}
        gradient={color}
        backgroundColor={color ? undefined : rgba('white', 0.15)}
        style={{ width: 50, height: 50 }}
      >
        <Icon name={icon} fontSize={24} color={color === 'contrast' ? 'black' : 'white'} />
      </View>
      <Typography fontSize={10} maxLines={2} align="center" style={{ maxWidth: 66 }}>
        {label}
      </Typography>
    </View>
  );
}
