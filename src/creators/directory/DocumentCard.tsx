import { useState } from 'react';
import { assets } from '@/assets';
import { Button, Image, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { crashReporter } from '@/platform/crashReporter';
import { downloadAndShareFile } from '@/platform/shareFile';
import { useAppDispatch } from '@/store/hooks';
import type { CreatorDoc } from '@/store/records/creators';
import { setShowSnackbar } from '@/store/slices/appGeneral';

interface DocumentCardProps {
  document: CreatorDoc;
  /** In px. */
  width: number;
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
  return link.includes('.pdf') ? color.pdf_logo : color.doc_logo;
}

function DownloadButton({ link, title }: { link: string; title: string }) {
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState(false);

  async function download() {
    setBusy(true);
    try {
      await downloadAndShareFile(link, title);
    } catch (error) {
      crashReporter.report('A document could not be had', error);
      dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
    } finally {
      setBusy(false);
    }
  }

  return (
    <Button color="primary" startIcon="download" loading={busy} onClick={download}>
      {translation.t('download_btn')}
    </Button>
  );
}
