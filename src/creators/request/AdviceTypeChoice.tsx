/*
 * Offers the kinds of advice as tiles, under a note on who will read the question. The request
 * type drives both: it selects the entry of `audiences` for the note and decides which of `types`
 * are offered. Pressing a tile hands its adviceType to onChoose. Nothing is remembered here, so
 * moving on is up to the caller.
 */
import { assets, type Picture } from '@/assets';
import { PageColumn } from '@/components/layout/PageColumn';
import { Image, Typography, theme, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { AdviceDialogRequest } from '@/store/records/requests';
import type { AdviceType } from './adviceData';

interface AdviceTypeChoiceProps {
  /**
   * When it is null, the picture and the name are left out.
   */
  creator: AdviceDialogRequest['creator'];
  requestType: AdviceDialogRequest['request_type'];
  onChoose: (adviceType: AdviceType) => void;
}

/** In px. */
const PICTURE_SIDE = 60;

/**
 * Read once, when the module loads, so that the tables below can be constants outside the
 * component.
 */
const { contrast, primary } = theme.palette;
const { ballottaggio, scambio, formazione } = assets.icons.colored;

/**
 * The Record demands an entry for each request type, so a new type does not compile until it has
 * its texts and its colour.
 */
const audiences: Record<
  AdviceDialogRequest['request_type'],
  { title: TextKey; color: string; note: TextKey }
> = {
  public: { title: 'to_all_creators_title', color: contrast.main, note: 'visible_to_all_creators_text' },
  live: { title: 'in_live_label', color: contrast.main, note: 'response_visible_during_or_after_live' },
  premium: { title: 'in_private_upperC', color: primary.focus, note: 'private_advice_for_subscribers_text' },
};

/**
 * The tiles appear in this order. The adviceType is also part of the tile's testID, so renaming
 * 'scambio' would break whatever looks for 'advice-type-scambio'.
 */
const types: readonly { adviceType: AdviceType; picture: Picture; label: TextKey }[] = [
  { adviceType: 'ballottaggio', picture: ballottaggio, label: 'advice_ballot_label' },
  { adviceType: 'scambio', picture: scambio, label: 'advice_exchange_label' },
  { adviceType: 'formazione', picture: formazione, label: 'lineup_label' },
];

/** Says who will read the question, and asks what it is about. */
export function AdviceTypeChoice({ creator, requestType, onChoose }: AdviceTypeChoiceProps) {
  const { title, color, note } = audiences[requestType];
  // A whole lineup is much to ask of somebody who has not promised an answer.
  const offered = types.filter(({ adviceType }) => adviceType !== 'formazione' || requestType === 'premium');
  // Premium requests get three tiles, public and live ones two. The title is nested in the note's
  // text, and the line break between them keeps both in one box.
  return (
    <PageColumn gap={24}>
      {creator ? (
        <View direction="row" centerCenter spacing={1.5}>
          <View overflowHidden borderRadius={PICTURE_SIDE}>
            <Image
              src={creator.profile_image ?? assets.logo.light.brivolo_logo}
              width={PICTURE_SIDE}
              height={PICTURE_SIDE}
            />
          </View>
          <Typography variant="h4">{creator.name}</Typography>
        </View>
      ) : null}
      <Typography variant="h6" weight={400} highlightType="box">
        <Typography variant="h6" weight={600} color={color} uppercase={requestType === 'live'}>
          {translation.t(title)}
        </Typography>
        {`\n${translation.t(note)}`}
      </Typography>
      <View direction="row" wrap justify="center" spacing={2}>
        {offered.map(({ adviceType, picture, label }) => (
          <View
            key={adviceType}
            paper="secondary"
            clickable
            centerCenter
            spacing={1}
            p={2}
            minWidth={120}
            borderRadius={theme.borders.borderRadius.card}
            onClick={() => onChoose(adviceType)}
            role="button"
            testID={`advice-type-${adviceType}`}
          >
            <Image src={picture} width={PICTURE_SIDE} height={PICTURE_SIDE} resizeMode="contain" />
            <Typography variant="h6">{translation.t(label).trim()}</Typography>
          </View>
        ))}
      </View>
    </PageColumn>
  );
}
