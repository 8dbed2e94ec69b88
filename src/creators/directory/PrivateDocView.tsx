/*
 * Fetches one creator's documents of one type and lays them out in a titled row, or renders
 * nothing while there are none. Videos become PremiumContent, anything else a DocumentCard.
 * Reading a card puts its document into `note`, which opens the one dialog that the cards share;
 * closing the dialog clears it.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { PrivateDoc } from '@/api/main/creators';
import { useGetPrivateDocs } from '@/api/main/hooks';
import { Dialog, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import type { Expert } from '@/store/records/creators';
import { ContentRow } from './ContentRow';
import { DocumentCard } from './DocumentCard';
import { PremiumContent } from './PremiumContent';

interface PrivateDocViewProps {
  creator: Expert;
  type: PrivateDoc['type'];
}

/** In px; a narrower window shows one card whole. */
const CARD_WIDTH = 300;
/** Beside the cards, in px. */
const MARGINS = 56;

/** What a creator keeps for those who follow him in the app. */
export function PrivateDocView({ creator: { expert_id }, type }: PrivateDocViewProps) {
  const window = useWindowDimensions();
  // A reply that is not there yet counts as an empty list.
  const [documents = []] = useGetPrivateDocs({ creator_id: expert_id, type });
  const [note, setNote] = useState<PrivateDoc>();
  // Has to stay below the hooks, which must run in the same order on every render.
  if (documents.length === 0) return null;

  // A window of 320 gives cards of 264, one of 400 the full 300.
  const width = Math.min(CARD_WIDTH, window.width - MARGINS);
  const isVideo = type === 'video';
  return (
    <>
      <ContentRow title={translation.t(isVideo ? 'private_videos_label' : 'private_documents_label')}>
        {documents.map((document) =>
          isVideo ? (
            <PremiumContent key={document.id} video={document} width={width} />
          ) : (
            <DocumentCard
              key={document.id}
              document={document}
              width={width}
              onRead={() => setNote(document)}
            />
          ),
        )}
      </ContentRow>
      <Dialog
        open={note !== undefined}
        onClose={() => setNote(undefined)}
        title={note?.title}
        minWidth="sm"
        noActions
        testID="creator-note"
      >
        <Typography variant="h7" weight={400} align="center">
          {note?.description}
        </Typography>
      </Dialog>
    </>
  );
}
