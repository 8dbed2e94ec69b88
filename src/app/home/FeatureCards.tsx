/*
 * Puts two picture cards side by side, one leading to the strategies and one to the optimiser, and
 * hands both pages the name of the page they were opened from. The cards reckon their width from
 * the window and not from their parent, so a change to the padding around the row or to its
 * spacing has to be matched in that sum.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { assets, type Picture } from '@/assets';
import { alpha, Image, readableWidth, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';

export function FeatureCards({ from }: { from: string }) {
  const navigation = useNavigation();
  return (
    <View direction="row" spacing={1}>
      <FeatureCard
        title={translation.t('strategie_home_title')}
        label={translation.t('strategie_home_label')}
        picture={assets.background.strategie_background}
        glow="#5EFF00"
        textColor="black"
        align="right"
        onClick={() => navigation.navigate('Strategia', { from })}
        testID="home-strategies"
      />
      <FeatureCard
        title={translation.t('optimize_formation_label')}
        label={translation.t('module_players_label')}
        picture={assets.background.aste_background}
        glow="#FA6090"
        textColor="white"
        align="left"
        onClick={() =>
          navigation.navigate('Ottimizza', { from, showISSelector: true, showSeasonSelector: true })
        }
        testID="home-optimiser"
      />
    </View>
  );
}

interface FeatureCardProps {
  title: string;
  label: string;
  picture: Picture;
  /**
   * Used for the shadow around the card alone, at half strength.
   */
  glow: string;
  /**
   * Set by hand for each card, because the text lies directly on the picture and has to stand out
   * from it.
   */
  textColor: string;
  /** The picture's motif is on the other side. */
  align: 'left' | 'right';
  onClick: () => void;
  testID: string;
}

/**
 * The picture fills the card and comes first, so the texts are drawn over it. `align` moves the
 * texts to one side, and the title's limit of 74% of the width keeps it off the motif on the
 * other.
 */
function FeatureCard({ title, label, picture, glow, textColor, align, onClick, testID }: FeatureCardProps) {
  const { width } = useWindowDimensions();
  // Two cards share the column less 40 px: a column of 390 gives cards of 175 and a title of 175 /
  // 12.5 = 14, the largest size allowed. A column of 340 gives 150, and the title shrinks to 12.
  const cardWidth = (readableWidth(width) - 40) / 2;
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      overflowHidden
      justify="center"
      alignItems={align === 'right' ? 'flex-end' : 'flex-start'}
      px={1.5}
      borderRadius={theme.borders.borderRadius.card}
      style={{ width: cardWidth, height: 80, boxShadow: `0 0 10px ${alpha(glow, 0.5)}` }}
      testID={testID}
    >
      <View style={StyleSheet.absoluteFill}>
        <Image src={picture} width="100%" height="100%" />
      </View>
      <Typography
        variant="h7"
        fontSize={Math.min(14, cardWidth / 12.5)}
        color={textColor}
        align={align}
        maxLines={3}
        style={{ maxWidth: '74%' }}
      >
        {title}
      </Typography>
      <Typography variant="body3" color={textColor} align={align} noWrap>
        {label}
      </Typography>
    </View>
  );
}
