/*
 * Shows the rulebook in a titled sheet: first the rule sections, expanded from the start, then a
 * heading and the frequent questions with one answer each. Titles, rules and answers are
 * translation keys listed in gameRules, so content is changed there and not here. Whether the
 * sheet is open lives in the store; this component only dispatches the closing, and its parent has
 * to unmount it.
 */
import { assets } from '@/assets';
import { TitledSheet } from '@/components/layout/TitledSheet';
import { Accordion, LazyLoading, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import { setShowRules } from '@/store/slices/matches';
import { faqGame, rules } from '../rules/gameRules';

const ground = theme.palette.background.primary;

/** The game's rulebook, over whatever page is open. */
export function RulesModal() {
  const dispatch = useAppDispatch();
  // Inside the first map, rules means the section's own list and hides the imported one. The keys
  // are the translation keys themselves, so a rule may not occur twice within a section, nor a
  // title twice within its list.
  return (
    <TitledSheet
      title={translation.t('rules_title')}
      onClose={() => dispatch(setShowRules(false))}
      testID="game-rules"
    >
      <LazyLoading delay={100} ready>
        <View spacing={1}>
          {rules.map(({ title, icon, rules }) => (
            <Accordion
              key={title}
              defaultExpanded
              summaryText={translation.t(title)}
              icon={assets.icons.colored[icon]}
              iconType="image"
              backgroundColor={ground}
            >
              <View spacing={1} p={1.5}>
                {rules.map((rule) => (
                  <Typography key={rule} color="textSecondary">
                    {translation.t(rule)}
                  </Typography>
                ))}
              </View>
            </Accordion>
          ))}
          <View py={1}>
            <Typography variant="h5" align="center" color="warning" role="heading">
              {translation.t('faq_upperC_title')}
            </Typography>
          </View>
          {faqGame.map(({ title, answer }) => (
            <Accordion
              key={title}
              summaryText={translation.t(title)}
              capitalizeSummaryText
              backgroundColor={ground}
            >
              <View p={1.5}>
                <Typography color="textSecondary">{translation.t(answer)}</Typography>
              </View>
            </Accordion>
          ))}
        </View>
      </LazyLoading>
    </TitledSheet>
  );
}
