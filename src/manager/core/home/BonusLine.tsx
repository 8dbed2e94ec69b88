import { assets } from '@/assets';
import { Icon, PlatformView, rgba, Typography, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { StructureCategory } from '@/store/records/game';

const GOLD = '#FBC741';
/** Whatever a youth centre costs, its players are so much cheaper. */
const YOUTH_DISCOUNT = 2;
/** In px. */
const COIN = 15;

/** What a structure is good for. */
export function BonusLine({ category }: { category: StructureCategory }) {
  return (
    <View backgroundColor={rgba('white', 0.1)} borderRadius={2.5} px={1.5} py={0.5} minHeight={28}>
      <Typography variant="h7">
        <BonusText category={category} />
      </Typography>
    </View>
  );
}

function BonusText({ category }: { category: StructureCategory }) {
  const golden = <Typography variant="h7" color={GOLD} />;
  switch (category.bonus_type) {
    case 'match_points_home': {
      const advantage = translation.t('home_advantage_label');
      return <RichText text={`${translation.t('bonus_title')} <b>${advantage}</b>`} tags={{ b: golden }} />;
    }
    case 'youth': {
      const text = translation.t('discount_under', { discount: YOUTH_DISCOUNT, age: 'Under' });
      const icon = <InlineCoin />;
      return <RichText text={text} tags={{ highlight: golden, icon }} />;
    }
    case 'points_factor':
      return <RichText text={`<b>${translation.t('points_multiplier')}</b>`} tags={{ b: golden }} />;
    default:
      return null;
  }
}

/** Out of the flow of its box: browsers would hang the box below the words, by the picture's upper edge. */
function InlineCoin() {
  return (
    <PlatformView style={{ width: COIN, height: COIN }}>
      <PlatformView style={{ position: 'absolute' }}>
        <Icon src={assets.icons.colored.dollar} fontSize={COIN} />
      </PlatformView>
    </PlatformView>
  );
}
