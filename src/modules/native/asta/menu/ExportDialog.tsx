import { StyleSheet } from 'react-native';
import { useGetPlayersByYear } from '@/api/main/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { Button, type ButtonProps, Dialog, PlatformView, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { exportExcelFile } from '@/modules/shared/asta/export/exportExcelFile';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import type { MenuDialogProps } from './menuEntries';

export function ExportDialog({ onClose }: MenuDialogProps) {
  // Without them the files lack whoever has left the league since he was bought.
  const pastPlayers = useGetPlayersByYear(pastPlayersQuery);
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('choose_format_to_download_label')}
      minWidth={300}
      noActions
      testID="export-auction"
    >
      <Loaded of={[pastPlayers]} minHeight={300}>
        {() => (
          <View spacing={2} pb={1}>
            <View spacing={1}>
              <Typography variant="h7">{translation.t('repair_auction_label')}</Typography>
              <Typography variant="body2">{translation.t('instructions_download_text')}</Typography>
              <FormatButton
                color="contrast"
                label={translation.t('revidazurid_format_text')}
                onClick={() => exportExcelFile('fantaleghe', true)}
                testID="export-new"
              />
            </View>
            <PlatformView style={styles.divider} />
            <View spacing={1}>
              <Typography variant="h7">{translation.t('file_rose_complete_label_text')}</Typography>
              <Typography variant="body2">{translation.t('file_for_league_creation_text')}</Typography>
              <FormatButton
                color="info"
                label={translation.t('revidazurid_format_text')}
                onClick={() => {
                  exportExcelFile('fantaleghe');
                  onClose();
                }}
                testID="export-all"
              />
              <FormatButton
                label={translation.t('excel_format_label')}
                onClick={() => {
                  exportExcelFile('rose');
                  onClose();
                }}
                testID="export-rosters"
              />
            </View>
          </View>
        )}
      </Loaded>
    </Dialog>
  );
}

interface FormatButtonProps extends Pick<ButtonProps, 'color' | 'onClick' | 'testID'> {
  label: string;
}

const FormatButton = ({ label, ...button }: FormatButtonProps) => (
  <Button fullWidth height={44} uppercase={false} {...button}>
    {label}
  </Button>
);

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: rgba('white', 0.2) } });
