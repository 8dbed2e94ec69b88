import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { PlatformView, Rating, SummaryViewHeader, TeamWithColor, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { fittingFontSize } from '@/lineup/card/names';
import { getFormazione } from '@/lineup/matchDay/getFormazione';
import { modulesListMantra } from '@/lineup/modules/mantraModules';
import { Formazione } from '@/lineup/pitch/Formazione';
import type { ClubGuide, PlayerStrategy } from '@/store/records/strategies';
import { mapTeams } from '@/store/records/teams';
import type { PlayersById } from './clubPlayers';
import { GuidaBallot } from './GuidaBallot';
import { GuidaSection, type GuidaSectionProps } from './GuidaSection';
import type { GuideRules } from './GuideRules';
import { guideWidth, isNarrow } from './guideWidth';
import { SetPieces } from './SetPieces';

interface ClubReportProps extends Pick<GuideRules, 'isMantra' | 'strategyCredits'> {
  record: ClubGuide;
  playersById: PlayersById;
  /** The ids of the club's players whom somebody has bought in the auction that is open. */
  bought: readonly string[];
  playerStrategies?: Readonly<Record<string, PlayerStrategy | undefined>>;
}

/** What the guide says about a club. */
export function ClubReport({
  record,
  playersById,
  bought,
  playerStrategies,
  isMantra,
  strategyCredits,
}: ClubReportProps) {
  const window = useWindowDimensions();
  const width = guideWidth(window.width);
  const { module, starters, ballottaggi, comment } = record;
  const coach = record.coach || '-';
  const pitchModule = modulesListMantra[module] ? module : UNKNOWN_MODULE;
  const coachTitle = `${translation.t('all_eng_label')}.`;
  return (
    <View spacing={2} pt={1}>
      <ClubHeader record={record} width={width} />
      <View px={PADDING}>
        <Typography variant="h6" weight={400} color="textSecondary">
          {`${translation.t('module_label')} ${module} • ${coachTitle} ${coach}`}
        </Typography>
      </View>
      <Formazione
        players={getFormazione(Object.values(playersById), starters, pitchModule)}
        moduloDefault={pitchModule}
        formazioneTipo
        showModulo={false}
        type="guida"
        mode="faces"
        facesAlways
        textVariant="body2"
        teamsLogo={false}
        filterPlayers={false}
        showBadge="africa"
        purchasedPlayers={bought}
        playerStrategyList={playerStrategies}
        credits={strategyCredits}
        isStrategyMantra={isMantra}
        minPitchWidth={window.width > 550 ? 500 : window.width}
      />
      {ballottaggi ? (
        <View spacing={1} px={PADDING}>
          <SummaryViewHeader
            icon={assets.icons.light.substitution}
            title={translation.t('uncertain_spots_table_label')}
          />
          <PlatformView style={styles.ballots}>
            {ballottaggi.map(({ players }) => (
              <GuidaBallot
                key={players.map(({ player_id }) => player_id).join()}
                players={players}
                playersById={playersById}
                isMantra={isMantra}
                width={(width / 2 - 40) * Math.max(1, players.length / 2)}
              />
            ))}
          </PlatformView>
        </View>
      ) : null}
      <View px={PADDING} spacing={2}>
        <SetPieces record={record} playersById={playersById} />
        <View spacing={1}>
          <View direction="row" alignItems="baseline" spacing={0.5}>
            <Typography variant="h8" weight={400}>
              {coachTitle}
            </Typography>
            <Typography variant="h6">{coach}</Typography>
          </View>
          <Typography variant="body1" weight={400}>
            {comment}
          </Typography>
        </View>
        <Sections record={record} playersById={playersById} />
      </View>
    </View>
  );
}

function ClubHeader({ record: { team, attack, defense }, width }: { record: ClubGuide; width: number }) {
  const name = mapTeams[team] ?? team;
  const { label, star } = isNarrow(width) ? { label: 54, star: 14 } : { label: 80, star: 18 };
  return (
    <View direction="row" alignItems="center" justify="space-between" spacing={1} px={PADDING}>
      <View direction="row" alignItems="center" spacing={1} flexShrink>
        <TeamWithColor team={name} logo="official" logoSize={35} noText noBackground />
        <Typography
          variant="h2"
          role="heading"
          noWrap
          fontSize={fittingFontSize(name, width - BESIDE_NAME - label - 5 * star, 36)}
        >
          {name}
        </Typography>
      </View>
      <View spacing={0.5}>
        <Strength label={translation.t('attack_pos_label')} stars={attack} width={label} star={star} />
        <Strength label={translation.t('defense_pos_label')} stars={defense} width={label} star={star} />
      </View>
    </View>
  );
}

interface StrengthProps {
  label: string;
  stars: number;
  /** Of the label and of each star, in px. */
  width: number;
  star: number;
}

function Strength({ label, stars, width, star }: StrengthProps) {
  return (
    <View direction="row" alignItems="center" spacing={1}>
      <View minWidth={width} alignItems="flex-end">
        <Typography>{label}</Typography>
      </View>
      <Rating value={stars} size={star} />
    </View>
  );
}

const sections = {
  up: { title: 'up_players_label', icon: { name: 'thumb_up' }, gradient: 'success' },
  down: { title: 'down_players_label', icon: { name: 'thumb_down' }, gradient: 'error' },
  hidden: { title: 'hidden_players_label', icon: { src: assets.icons.light.deal }, gradient: 'wisdom' },
  young: { title: 'young_players_label', icon: { name: 'star' }, gradient: 'warning' },
} as const satisfies Record<string, Pick<GuidaSectionProps, 'icon' | 'gradient'> & { title: TextKey }>;

type SectionKey = keyof typeof sections;

function Sections({ record, playersById }: Pick<ClubReportProps, 'record' | 'playersById'>) {
  const [open, setOpen] = useState<readonly SectionKey[]>([]);
  return (Object.keys(sections) as SectionKey[]).map((key) => {
    const players = record[key];
    if (!players) return null;
    const isOpen = open.includes(key);
    return (
      <GuidaSection
        key={key}
        {...sections[key]}
        title={translation.t(sections[key].title)}
        players={players}
        playersById={playersById}
        isOpen={isOpen}
        onToggle={() => setOpen(isOpen ? open.filter((other) => other !== key) : [...open, key])}
        testID={`guide-${key}`}
      />
    );
  });
}

/** Drawn where the guide names a module that no pitch has. */
const UNKNOWN_MODULE = '4-3-3';

/** At both sides of the texts, in units of 8 px. */
const PADDING = 1.5;
/** What the logo and the gaps take of the header, in px. */
const BESIDE_NAME = 86;

const styles = StyleSheet.create({
  ballots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 32, rowGap: 8 },
});
