import type { ReactNode } from 'react';
import { PageColumn } from '@/components/layout/PageColumn';
import { Input, View } from '@/components/MD';
import { translation } from '@/i18n';
import { SeasonSelector } from '@/players/chips/SeasonSelector';
import { LeagueRules } from './LeagueRules';

interface CreateAdviceProps {
  comment: string;
  setComment: (comment: string) => void;
  /** Where the players are chosen. */
  children: ReactNode;
}

/** What every kind of question says. */
export function CreateAdvice({ comment, setComment, children }: CreateAdviceProps) {
  return (
    <PageColumn gap={16}>
      {/* The chips run under the edges of the screen. */}
      <View mx={-2}>
        <SeasonSelector />
      </View>
      <LeagueRules />
      <Input
        multiline
        fullWidth
        height={72}
        style={{ paddingTop: 1, paddingBottom: 1 }}
        label={translation.t('leave_message_creator_label')}
        value={comment}
        onChange={({ value }) => setComment(value)}
        testID="advice-comment"
      />
      {children}
    </PageColumn>
  );
}
