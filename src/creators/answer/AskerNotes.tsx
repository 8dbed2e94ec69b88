import { CheckboxWithLabel, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AdviceRequest } from '@/store/records/creators';
import { Comment } from './Comment';

/** What the asker writes, and the rules of his league that matter for the answer. */
export function AskerNotes({ comment, advice_data }: Pick<AdviceRequest, 'comment' | 'advice_data'>) {
  const { t } = translation;
  const { imbattibilita, modDifesa, isMantra } = advice_data;
  const rules = [
    ...(imbattibilita ? [t('goalkeeper_imbattable_short')] : []),
    ...(modDifesa ? [t('defense_modifier_label')] : []),
    ...(isMantra ? [t('mantra_mode_label')] : []),
  ];
  return (
    <>
      {comment ? <Comment label={t('user_comment_label')}>{comment}</Comment> : null}
      {rules.length > 0 ? (
        <View direction="row" alignItems="center" wrap spacing={1.5} fullWidth>
          <Typography variant="h8">{t('league_rules_label')}</Typography>
          {rules.map((rule) => (
            <CheckboxWithLabel key={rule} checked label={rule} spacing={0.5} />
          ))}
        </View>
      ) : null}
    </>
  );
}
