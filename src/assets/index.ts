import darkLogo from './logo/dark/brivolo_logo.png';
import darkLogoWithText from './logo/dark/brivolo_logo_with_text.png';
import lightLogo from './logo/light/brivolo_logo.png';
import lightLogoWithText from './logo/light/brivolo_logo_with_text.png';
import logoIcon from './logo/light/logo_icon.png';

/** The pictures that ship with the app. This folder imports nothing else, so every layer may read it. */
export const assets = {
  logo: {
    light: {
      brivolo_logo: lightLogo,
      brivolo_logo_with_text: lightLogoWithText,
      logo_icon: logoIcon,
    },
    dark: {
      brivolo_logo: darkLogo,
      brivolo_logo_with_text: darkLogoWithText,
    },
  },
};
