/*
 * Shows the chosen team with its name and shirt, and a bar to go on. It holds no state: the parent
 * decides through onContinue where that leads, and isRepair only picks the text.
 */
import { assets } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import { Image, Typography, theme, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { OutsideTeam } from '@/store/records/seasons';
import { ContinueBar } from './ContinueBar';
import { shirtAddress } from './outsideLeague';

interface TeamReadyProps {
  team: OutsideTeam;
  isRepair: boolean;
  onContinue: () => void;
}

/**
 * Made once outside the component, so each render passes RichText the same object.
 */
const marks = { warning: <Typography color={theme.palette.warning.focus} /> };
/** In px. */
const SHIRT = 100;

/** The rosters have been taken over. */
export function TeamReady({ team: { name, shirt }, isRepair, onContinue }: TeamReadyProps) {
  // A missing or empty shirt falls back to the picture that also serves as placeholder, so
  // shirtAddress is called only with a real string. A radius of 50 would already round a square of
  // 100; SHIRT is more than enough, border included.
  return (
    <>
      <PageColumn gap={24}>
        <View alignItems="center" spacing={3} pt={3}>
          <Typography variant="h4" align="center">
            {name}
          </Typography>
          <View overflowHidden borderRadius={SHIRT} border="2px solid white">
            <Image
              src={shirt ? shirtAddress(shirt) : assets.general.no_logo_team}
              placeholder={assets.general.no_logo_team}
              width={SHIRT}
              height={SHIRT}
            />
          </View>
          <Typography align="center">
            <RichText
              text={translation.t(isRepair ? 'rosters_synced_text' : 'roster_synced_text')}
              tags={marks}
            />
          </Typography>
        </View>
      </PageColumn>
      <ContinueBar onClick={onContinue} />
    </>
  );
}
