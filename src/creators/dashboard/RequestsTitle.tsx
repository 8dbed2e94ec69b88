import { NothingHere } from '@/components/layout/NothingHere';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';

interface RequestsTitleProps {
  isCreator: boolean;
  isEmpty: boolean;
}

/** Heads the list of requests, and stands for an empty one. */
export function RequestsTitle({ isCreator, isEmpty }: RequestsTitleProps) {
  const { t } = translation;
  return (
    <View pb={2}>
      <ViewHeader
        icon="help"
        iconType="icon"
        title={t(isCreator ? 'creator_requests_section_title' : 'advice_request_section_title')}
      />
      {isEmpty ? (
        <NothingHere
          of="words"
          text={t(isCreator ? 'no_advices_creator_message' : 'no_advices_user_message')}
          top={24}
          isFarDown
        />
      ) : null}
    </View>
  );
}
