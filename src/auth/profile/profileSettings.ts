import { createElement } from 'react';
import { Platform } from 'react-native';
import { saveWaitingEdits } from '@/api/unsavedEdits';
import { assets, type Picture } from '@/assets';
import type { DialogProps, GlyphName } from '@/components/MD';
import appConfig from '@/config';
import { changeLanguage, type TextKey, translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { restartApp } from '@/platform/updates';
import { settings } from '@/settings';
import { signOutWithEdits } from '../signOut';
import { LostEdits } from './LostEdits';

interface Language {
  id: string;
  value: string;
}

export type RowDialog = DialogProps<Language>;

export type ProfileRowAction =
  | { type: 'navigate'; location: string }
  | { type: 'link'; url: string }
  | { type: 'dialog'; dialog: RowDialog }
  | { type: 'notification' };

export interface ProfileRow {
  title: string;
  icon: GlyphName | Picture;
  testID?: string;
  onClick: ProfileRowAction;
}

export interface ProfileSection {
  sectionTitle: string;
  rows: ProfileRow[];
}

const { light } = assets.icons;
const titleOf = (key: TextKey) => startCase(translation.t(key));

/** Texts that modules looked up at load keep their language until the restart. */
async function switchLanguage(code: string) {
  await changeLanguage(code);
  await saveWaitingEdits();
  await restartApp();
}

export const generalInfo: ProfileSection = {
  sectionTitle: titleOf('general_analytics_page'),
  rows: [
    {
      title: titleOf('language_settings'),
      icon: 'language',
      testID: 'language-settings',
      onClick: {
        type: 'dialog',
        dialog: {
          title: titleOf('select_language'),
          hideCloseButton: true,
          type: 'list',
          list: [
            { id: 'en', value: translation.t('english') },
            { id: 'it', value: translation.t('italian') },
          ],
          selectedFromList: translation.language,
          onListElementClicked: switchLanguage,
        },
      },
    },
    {
      title: titleOf('notification_preferences_label'),
      icon: light.notifications,
      testID: 'notifications-PS',
      onClick: { type: 'notification' },
    },
    {
      title: titleOf('contact_us'),
      icon: 'mail',
      testID: 'contact-PS',
      onClick: { type: 'navigate', location: 'Contattaci' },
    },
  ],
};

export const accountInfo: ProfileSection = {
  sectionTitle: titleOf('account_label'),
  rows: [
    {
      title: titleOf('privacy_policies_label'),
      icon: light.contract,
      onClick: { type: 'link', url: settings.privacyPolicyUrl },
    },
    {
      title: titleOf('terms_conditions_label'),
      icon: light.contract,
      onClick: { type: 'link', url: settings.termsOfServiceUrl },
    },
    {
      title: titleOf('logout_label'),
      icon: light.logout,
      testID: 'profile-settings-logout',
      onClick: {
        type: 'dialog',
        dialog: {
          title: `${titleOf('are_you_sure_label')}?`,
          actionClick: signOutWithEdits,
          testID: 'logout-dialog',
          children: createElement(LostEdits),
        },
      },
    },
  ],
};

/** The date is local: without an offset in the text the engine takes it so. */
export const offersRemoval =
  Platform.OS === 'ios' && Date.now() < Date.parse(appConfig.showDate.replace(' ', 'T'));
