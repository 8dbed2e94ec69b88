import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { rgba, SummaryViewHeader, Typography, View } from '@/components/MD';
import { RichText, serverText } from '@/i18n';
import type { CreatorEntry } from './creatorEntries';
import { ExpertCard } from './ExpertCard';
import { withoutHouseCreators } from './houseCreators';

interface AllCreatorsProps {
  /** Their place is kept until they are there; when there are none, nothing is drawn. */
  experts?: readonly CreatorEntry[];
  onClick?: (creator: CreatorEntry) => void;
  /** A text's key, or the text itself. */
  title?: string;
  noHeader?: boolean;
  /** Side insets of the heading. */
  pxTitle?: number;
  /** Side insets of what is in the strip. */
  pxContent?: number;
  /** Onto further lines, in place of scrolling sideways. */
  wrap?: boolean;
  /** Dims the creators who have nothing to open. */
  showActive?: boolean;
  /** Marks the chosen creator. */
  selection?: boolean;
  /** An `expert_id`. */
  selectedCreator?: string | null;
  /** Before the creators. */
  otherElements?: ReactNode;
  /** Under the strip. */
  appendElements?: ReactNode;
}

export function AllCreators({
  experts,
  onClick = () => {},
  title = 'import_creators_strategy_text',
  noHeader = false,
  pxTitle = 2,
  pxContent = 2,
  wrap = false,
  showActive = false,
  selection = false,
  selectedCreator,
  otherElements,
  appendElements,
}: AllCreatorsProps) {
  const shown = experts && withoutHouseCreators(experts);
  if (shown?.length === 0 && !otherElements && !appendElements) return null;
  return (
    <View fullWidth>
      {noHeader ? null : (
        <SummaryViewHeader
          size="large"
          icon={assets.icons.light.users}
          iconType="image"
          borderBottom="none"
          capitalizeSummaryText
          title={
            <RichText
              text={serverText(title)}
              tags={{ highlight: <Typography variant="h6" color="contrast" /> }}
            />
          }
          pt={2}
          px={pxTitle}
        />
      )}
      <View direction="row" scrollable={!wrap} wrap={wrap} divider borderRadius={5} minHeight={STRIP_HEIGHT}>
        {otherElements ? (
          <View centerCenter pl={pxContent}>
            {otherElements}
          </View>
        ) : null}
        <View
          direction="row"
          spacing={0.5}
          wrap={wrap}
          flexShrink={wrap}
          pl={otherElements ? 0 : pxContent}
          pr={appendElements ? 0 : pxContent}
        >
          {shown?.map((expert, index) => {
            const chosen = selection && expert.expert_id === selectedCreator;
            return (
              <View key={expert.expert_id} opacity={showActive && !expert.active ? 0.5 : 1}>
                <ExpertCard
                  expert={expert}
                  onClick={onClick}
                  width={60}
                  imageSize={50}
                  fontSize={8}
                  py={1.5}
                  borderRadius={3}
                  border="1px solid white"
                  isBackground={chosen}
                  backgroundColor={chosen ? rgba('white', 0.28) : undefined}
                  expertsCardID={`expert-index-${index}-AC`}
                />
              </View>
            );
          })}
        </View>
      </View>
      {appendElements ? (
        <View alignItems="center" pr={pxContent}>
          {appendElements}
        </View>
      ) : null}
    </View>
  );
}

/** That of the tiles, so that the strip stays as high as it is when they arrive. */
const STRIP_HEIGHT = 88;
