/*
 * Draws the card of one creator's document, whose form depends on the link. With a link it offers
 * to download and share the file; without one it offers to read the description, if there is any,
 * and leaves showing the text to the caller.
 */
import { assets } from '@/assets';
import { Button, Image, Typography, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { downloadAndShareFile } from '@/platform/shareFile';
import type { CreatorDoc } from '@/store/records/creators';

interface DocumentCardProps {
  document: CreatorDoc;
  /** In px. */
  width: number;
  /**
   * Reached only from a document that has a description and no link.
   */
  onRead: () => void;
}

/** A file to download, or a note to read. */
export function DocumentCard({ document, width, onRead }: DocumentCardProps) {
  const { title, link, description } = document;
  return (
    <View
      alignItems="center"
      justify="space-between"
      spacing={1.5}
      p={2}
      borderRadius={5}
      backgroundColor="secondary"
      style={{ width }}
    >
      <Image src={pictureOf(link)} height={60} resizeMode="contain" />
      <Typography variant="h6" align="center">
        {title}
      </Typography>
      {link ? <DownloadButton link={link} title={title} /> : null}
      {!link && description ? (
        <Button color="primary" startIcon="menu_book" onClick={onRead}>
          {translation.t('read_btn')}
        </Button>
      ) : null}
    </View>
  );
}

function pictureOf(link: CreatorDoc['link']) {
  const { color, light } = assets.icons;
  if (!link) return light.comment;
  // Looks anywhere in the link, so an address with a query after '.pdf' still counts.
  return link.includes('.pdf') ? color.pdf_logo : color.doc_logo;
}

function DownloadButton({ link, title }: { link: string; title: string }) {
  // The hook lives here and not in the card, so each button has its own running state.
  const { run, running } = useAction('snackbar');
  return (
    <Button
      color="primary"
      startIcon="download"
      loading={running}
      onClick={() => run(() => downloadAndShareFile(link, title))}
    >
      {translation.t('download_btn')}
    </Button>
  );
}
