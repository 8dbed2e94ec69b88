import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { assets } from '@/assets';
import { View } from '@/components/MD';
import { PublishedCreators } from '@/creators/PublishedCreators';
import { translation } from '@/i18n';
import { latestFirst } from '@/plain/rows';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setUnarchiveModal } from '@/store/slices/appGeneral';
import { StripHeading } from './StripHeading';
import { StripTile } from './StripTile';

/** The person's plans for the auction to come, and the creators whose plans can be had. */
export function PlansStrip({ from }: { from: string }) {
  const { navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const [list] = useGetStrategies();
  const strategies = latestFirst(list ?? []);
  const current = plannedStrategies(strategies);

  const [latest] = current;
  const isFocused = useIsFocused();
  const isOpen = useAppSelector(({ strategy }) => Boolean(strategy.strategy));
  // A page above may have just deleted the open one, and leaves the choice to the person.
  useEffect(() => {
    if (isFocused && !isOpen && latest) selectStrategy(latest);
  }, [isFocused, isOpen, latest]);

  return (
    <View fullWidth>
      <View direction="row" px={2} pt={1}>
        <StripHeading
          icon={assets.icons.light.users}
          title="your_tiers_label"
          highlight="contrast"
          onClick={() => navigate('Strategie')}
          testID="all-strategies"
        />
      </View>
      <PublishedCreators
        from={from}
        noHeader
        otherElements={
          <View direction="row">
            <StripTile
              label={translation.t('create_new_label')}
              icon="add"
              onClick={() => navigate('Crea Nuova Strategia', { from, type: 'strategy' })}
              testID="new-strategy"
            />
            {current.map((strategy) => (
              <StripTile
                key={strategy.strategy_id}
                label={strategy.strategy_name}
                icon="edit_note"
                color="contrast"
                onClick={() => {
                  selectStrategy(strategy);
                  navigate('Strategia', { from, strategy });
                }}
              />
            ))}
            {current.length < strategies.length ? (
              <StripTile
                label={translation.t('archived_label')}
                icon="archive"
                onClick={() => dispatch(setUnarchiveModal(true))}
                testID="archived-strategies"
              />
            ) : null}
          </View>
        }
      />
    </View>
  );
}
