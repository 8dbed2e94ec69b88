import { Accordion, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';

const topics = [
  'faq_brivolo_what_is',
  'faq_brivolo_how_it_works',
  'faq_online_auction',
  'faq_creators_strategy',
  'faq_custom_strategy',
  'tools_for_current_season',
  'work_in_progress',
  'manage_online_auction',
  'login_issue',
  'random_auction',
  'mantra_mode',
  'auction_simulation_budget',
  'missing_feature_in_app',
  'player_roster_updates',
  'import_teams_after_auction',
  'revidazurid_redaction',
  'custom_role_management',
  'strategy_update_automatic',
  'creator_strategy_update',
] as const;

const title = translation.t('faq_title');
const entries = topics.map((topic) => ({
  topic,
  question: translation.t(`${topic}_question`),
  answer: translation.t(`${topic}_answer`),
}));

/** The questions that people ask most. */
export function FAQ({ noPadding = false }: { noPadding?: boolean }) {
  return (
    <View alignItems="center" spacing={1.5} p={noPadding ? 0 : 2}>
      <Typography variant="h5">{title}</Typography>
      {entries.map(({ topic, question, answer }) => (
        <View key={topic} fullWidth>
          <Accordion
            summaryText={question}
            backgroundColor="secondary"
            borderRadius={theme.borders.borderRadius.card}
            testID={`faq-${topic}`}
          >
            <View p={1}>
              <Typography selectable>{answer}</Typography>
            </View>
          </Accordion>
        </View>
      ))}
    </View>
  );
}
