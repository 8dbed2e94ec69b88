/*
 * Draws a division as a coloured card with its title and credit bonus, and explains the rules in a
 * dialog when the card is pressed. A single flag links the two: the card's press sets it and the
 * dialog's `onClose` clears it. Everything particular to a division comes in through the props;
 * the rules are the same for all.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { ConfirmModal, darken, Icon, PlatformView, Tooltip, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useIsNarrow } from '../../shared/useIsNarrow';

interface LeagueComponentProps {
  title: string;
  /** Credits for the next season. */
  bonus: number;
  /**
   * At the bottom of the card. The two colours are handed to the gradient in swapped order, since
   * it runs from top to bottom and starts with the other one.
   */
  backgroundColor: string;
  /** At the top. */
  backgroundColor2: string;
}

/** The division's card. A tap tells the rules. */
export function LeagueComponent({ title, bonus, backgroundColor, backgroundColor2 }: LeagueComponentProps) {
  const [isOpen, setOpen] = useState(false);
  // On a narrow screen the pill shows the bare number, such as 50, without the word for credits.
  // The tooltip around it names the meaning in both cases.
  const isNarrow = useIsNarrow();
  const { text, colors } = theme.palette;
  // The dialog is the card's sibling, not its child, so a press inside it has no card above it in
  // the tree that would set the flag again. The thick lower edge is a darkened shade of the top
  // colour, so it follows whatever colours the division brings.
  return (
    <>
      <Pressable onPress={() => setOpen(true)} role="button" testID="division-card">
        <View
          direction="row"
          alignItems="center"
          spacing={1}
          px={1.5}
          py={1}
          borderRadius={3}
          overflow="hidden"
          backgroundColor={backgroundColor2}
          backgroundColor2={backgroundColor}
          gradientDirection="top bottom"
          style={{ borderBottomWidth: 5, borderBottomColor: darken(backgroundColor2, 0.5) }}
        >
          <Typography variant="h8" color="black" weight={700} uppercase style={styles.title}>
            {title}
          </Typography>
          <Typography
            variant="body2"
            color={text.dark.primary}
            align="right"
            maxLines={2}
            style={styles.words}
          >
            {translation.t('end_season_credits_text')}
          </Typography>
          <Tooltip title={translation.t('next_season_credits')} inRow>
            <PlatformView style={styles.pill}>
              <Icon src={assets.icons.colored.money_bag} fontSize={16} resizeMode="contain" />
              <Typography variant="h8" color={colors.amber[500]} noWrap>
                {isNarrow ? bonus : `${bonus} ${translation.t('credits_label')}`}
              </Typography>
            </PlatformView>
          </Tooltip>
        </View>
      </Pressable>
      <ConfirmModal
        open={isOpen}
        onClose={() => setOpen(false)}
        title="Regolamento Divisioni"
        image={assets.general.transfer_confirm}
        showButtons={false}
        body={<Rules />}
      />
    </>
  );
}

/**
 * Takes no props, as nothing here depends on the division. The dialog around it has its buttons
 * switched off, so closing rests on its `onClose`.
 */
function Rules() {
  return (
    <View spacing={1.5}>
      <Typography>{translation.t('division_structure_text')}</Typography>
      <Typography>{translation.t('mini_group_opponent_text')}</Typography>
      <Typography>{translation.t('promotion_relegation_text')}</Typography>
      <Typography>{translation.t('qualification_text')}</Typography>
      <View direction="row" alignItems="center" spacing={0.5}>
        <Typography style={styles.sentence}>{translation.t('end_season_bonus_text')}</Typography>
        <Icon src={assets.icons.colored.money_bag} fontSize={16} resizeMode="contain" />
      </View>
      <Typography align="center">{translation.t('good_luck_title')} 🍀</Typography>
    </View>
  );
}

/**
 * `title` and `words` share equally what the pill and the gaps leave: of 240 px each gets 120.
 * `sentence` needs its `flexShrink` because React Native does not shrink children by default; a
 * long text would otherwise push the money bag out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  words: { flex: 1 },
  sentence: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme.palette.black.main,
  },
});
