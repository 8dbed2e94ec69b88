/*
 * Shows a modal with the creator's picture, where there is one, beside a sentence with the
 * creator's name, and a centred line below. It keeps no state and is open for as long as it is
 * mounted, so the parent has to unmount it when `onClose` is called.
 */
import { assets } from '@/assets';
import { ConfirmModal, Image, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Expert } from '@/store/records/creators';
import { NotPublishedText } from './NotPublishedText';

interface NotPublishedDialogProps {
  /**
   * Has to be there: whoever renders the dialog does so only once a creator is chosen.
   */
  creator: Expert;
  onClose: () => void;
}

/** For whoever picks a creator who has not published a strategy yet. */
export function NotPublishedDialog({ creator, onClose }: NotPublishedDialogProps) {
  return (
    <ConfirmModal
      open
      onClose={onClose}
      title={translation.t('auction_not_available_title')}
      image={assets.general.transfer_confirm}
      backgroundColor={theme.palette.background.general_color}
      borders
      showButtons={false}
      body={
        <View spacing={2}>
          <View direction="row" alignItems="center" spacing={1.5}>
            {creator.profile_image ? (
              <Image src={creator.profile_image} height={40} style={{ borderRadius: 20 }} />
            ) : null}
            <Typography style={{ flex: 1 }}>
              <NotPublishedText creator={creator} />
            </Typography>
          </View>
          <Typography align="center">{translation.t('auction_available_in')}</Typography>
        </View>
      }
    />
  );
}
