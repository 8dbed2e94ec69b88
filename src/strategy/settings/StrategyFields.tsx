import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { GroupButtons, Icon, TextField, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { selectAstaTypeOpt } from '@/modules/shared/asta/records/options';
import type { StrategyDraft } from './strategyDraft';

interface StrategyFieldsProps {
  draft: StrategyDraft;
  onChange: (changes: Partial<StrategyDraft>) => void;
  wrongField?: 'name' | 'credits';
  /** For a name that cannot be edited. */
  onNamePress?: () => void;
}

export function StrategyFields({ draft, onChange, wrongField, onNamePress }: StrategyFieldsProps) {
  return (
    <>
      <View direction="row" spacing={1.5} alignItems="flex-end">
        <Field title={translation.t('league_type_title')}>
          <GroupButtons
            buttons={selectAstaTypeOpt}
            labelValue="name"
            value={draft.strategy_type}
            onChange={(strategy_type) => onChange({ strategy_type })}
            bottomWidth={66}
            fontSize={12}
          />
        </Field>
        <Field title={translation.t('credits_label')} fills>
          <TextField
            fullWidth
            margin="none"
            height={45}
            paddingVertical={0}
            icon={<Icon src={assets.general.coin_small} fontSize={16} />}
            inputProps={{ type: 'number' }}
            value={draft.credits}
            error={wrongField === 'credits' ? translation.t('whole_number_needed_text') : null}
            onChange={({ value }) => onChange({ credits: value })}
            aria-label={translation.t('credits_label')}
            testID="strategy-credits"
          />
        </Field>
      </View>
      <View clickable={Boolean(onNamePress)} onClick={onNamePress} testID="strategy-name-row">
        <Field title={translation.t('strategy_name_label')}>
          <TextField
            fullWidth
            margin="none"
            size="medium"
            placeholder="Nome strategia"
            disabled={Boolean(onNamePress)}
            value={draft.strategy_name}
            error={wrongField === 'name' ? translation.t('name_needed_text') : null}
            onChange={({ value }) => onChange({ strategy_name: value })}
            aria-label={translation.t('strategy_name_label')}
            testID="strategy-name"
          />
        </Field>
      </View>
    </>
  );
}

interface FieldProps {
  title: string;
  /** Takes the room that its neighbour leaves. */
  fills?: boolean;
  children: ReactNode;
}

function Field({ title, fills, children }: FieldProps) {
  return (
    <View spacing={0.5} flex1={fills}>
      <Typography variant="h8" color="textSecondary" uppercase>
        {title}
      </Typography>
      {children}
    </View>
  );
}
