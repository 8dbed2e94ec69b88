import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PrizeRoom } from '@/api/game/challenges';
import { useGetPrizeRooms } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { GroupButtons, Image, rgba, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { RoomList } from './RoomList';
import { roomColor } from './roomColor';

const page = theme.palette.background.general_color;

/** Competitions for prizes, in two kinds. */
export function BRVPrizesRoom() {
  const navigation = useNavigation();
  const [type, setType] = useState<PrizeRoom['type']>('creator');
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.deal}
      bgGradient={[rgba(page, 0.4), page, page]}
      gradientLocations={[0, 0.5, 1]}
    >
      <PageColumn gap={16}>
        <View direction="row" alignItems="center" spacing={1} pt={1}>
          <View flex={1}>
            <ViewHeader
              icon={assets.icons.light.cup}
              title={translation.t('rooms_title')}
              divider={false}
              px={0}
              py={1}
            />
            <Typography variant="h8" color="textSecondary">
              {translation.t('rooms_description')}
            </Typography>
          </View>
          <View borderRadius={5} backgroundColor={rgba('white', 0.15)} style={styles.prizes}>
            <Image src={assets.icons.colored.treasure} width={52} height={52} resizeMode="contain" />
          </View>
        </View>
        <GroupButtons
          type="tab"
          buttons={[
            { id: 'general', label: translation.t('standard_room') },
            { id: 'creator', label: translation.t('special_room') },
          ]}
          value={type}
          onChange={setType}
          selectorColor={roomColor({ type })}
        />
        <Loaded of={[useGetPrizeRooms({ refetchOnMountOrArgChange: true, refetchOnFocus: true })]}>
          {(rooms) => <RoomList type={type} rooms={rooms} />}
        </Loaded>
      </PageColumn>
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  prizes: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
});
