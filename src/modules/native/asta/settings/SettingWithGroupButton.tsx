import { useWindowDimensions } from 'react-native';
import type { Picture } from '@/assets';
import { GroupButtons, Typography, View } from '@/components/MD';
import { SettingHeading } from './SettingHeading';

interface Choice<Id> {
  id: Id;
  name: string;
  shortName?: string;
  desc?: string;
  testID?: string;
}

interface GroupSettingProps<Id> {
  title: string;
  icon: Picture;
  buttons: readonly Choice<Id>[];
  value: Id;
  onChange: (id: Id) => void;
  shortButtons?: boolean;
}

/** Between two buttons, in px. */
const GAP = 10;
/** In px: on narrower phones one long word would break in a third of a dialog's width. */
const ROOM_FOR_WORDS = 360;

/** A choice among a few, with what the chosen one means. */
export function SettingWithGroupButton<Id extends string>({
  title,
  icon,
  buttons,
  value,
  onChange,
  shortButtons = false,
}: GroupSettingProps<Id>) {
  const { width } = useWindowDimensions();
  const description = buttons.find(({ id }) => id === value)?.desc;
  return (
    <View spacing={1}>
      <SettingHeading icon={icon} title={title} />
      {description ? <Typography color="textSecondary">{description}</Typography> : null}
      <View alignItems="center">
        <GroupButtons<Choice<Id>>
          size="large"
          buttons={buttons}
          labelValue={shortButtons ? 'shortName' : 'name'}
          value={value}
          maxLines={2}
          fontSize={shortButtons && width < ROOM_FOR_WORDS ? 10 : undefined}
          onChange={onChange}
          bottomWidth={
            buttons.length > 2 ? Math.round((width - GAP * buttons.length) / buttons.length) : undefined
          }
        />
      </View>
    </View>
  );
}
