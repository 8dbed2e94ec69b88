/*
 * Shows a manager's medals in rows of three, each as the badge and name of the creator it stands
 * for. The medals bring only ids; names and levels come from the experts, which are looked up by
 * medal id. Without medals a text takes the middle of the box.
 */
import { useWindowDimensions } from 'react-native';
import type { BRVMedal } from '@/api/game/structures';
import { useGetExpertsGame } from '@/api/main/hooks';
import { assets } from '@/assets';
import { PlatformView, readableWidth, rgba, Typography, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture } from '../../shared/gamePictures';

/** The creators whom a manager has beaten. */
export function MedalGrid({ medals }: { medals: readonly BRVMedal[] }) {
  const width = readableWidth(useWindowDimensions().width) - 40;
  // Three cells fit in a row and a fourth does not. With a width of 330 a cell is 100, three take
  // 300, and half of the remaining 30 goes to either side as padding: 15, or 1.875 once divided by
  // 8.
  const cell = width / 3.3;
  const [creators] = useGetExpertsGame([{ type: 'unwrap', key: 'expert_id' }]);
  return (
    <View>
      <ViewHeader icon={assets.icons.color.blue_diamond} title={translation.t('coach_medals_label')} />
      <View
        direction="row"
        wrap
        minHeight={100}
        centerCenter={medals.length === 0}
        borderRadius={3}
        backgroundColor={rgba('black', 0.5)}
        py={1}
        px={(width - 3 * cell) / 2 / 8}
        testID="medals"
      >
        {medals.length === 0 ? (
          <Typography color="textSecondary">{translation.t('no_medals_label')}</Typography>
        ) : null}
        {medals.map(({ medal_id }) => {
          const creator = creators?.[medal_id];
          // Nothing is drawn for a medal whose creator is unknown, which goes for all of them
          // until the experts have arrived. The text for no medals does not appear meanwhile, as
          // it depends on the medals alone.
          if (!creator) return null;
          return (
            <PlatformView key={medal_id} style={{ width: cell, alignItems: 'center' }}>
              <CreatorBadge
                height={cell}
                absolute={false}
                level={creator.level}
                src={medalPicture(medal_id)}
              />
              <PlatformView style={{ height: 44 }}>
                <Typography align="center" maxLines={2}>
                  {creator.name}
                </Typography>
              </PlatformView>
            </PlatformView>
          );
        })}
      </View>
    </View>
  );
}
