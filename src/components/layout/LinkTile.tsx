import type { Picture } from '@/assets';
import { Icon, rgba, Typography, View } from '@/components/MD';

interface LinkTileProps {
  title: string;
  icon: Picture;
  /** In px. */
  width: number;
  onClick: () => void;
  testID?: string;
}

/** One of a row of small tiles that lead to other pages. */
export function LinkTile({ title, icon, width, onClick, testID }: LinkTileProps) {
  return (
    <View clickable onClick={onClick} role="button" testID={testID}>
      <View
        backgroundColor="#5C03BA"
        backgroundColor2="#1E096B"
        borderRadius={3}
        borderWidth={2}
        borderStyle="solid"
        borderColor={rgba('white', 0.2)}
        alignItems="center"
        style={{ width, height: 56, paddingTop: 0.75 }}
      >
        <Icon src={icon} fontSize={18} />
        {/* Room for two lines, so that the icons of a row stand level. */}
        <View justify="center" flex1>
          <Typography
            variant="h9"
            fontSize={Math.min(9, width / LONGEST_WORD)}
            color="white"
            align="center"
            maxLines={2}
          >
            {title}
          </Typography>
        </View>
      </View>
    </View>
  );
}

/** The width that the longest word of a title takes, with the border, in multiples of the text's size. */
const LONGEST_WORD = 6.65;
