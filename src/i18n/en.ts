/*
 * Maps keys to English texts, with the Italian table as the authority on which keys exist. A key
 * unknown to Italian does not compile, while a missing one does. The import is of the type alone,
 * so it loads no Italian text at run time. Names in double braces, such as {{minutes}}, must stay
 * as they are, since values are filled in by name.
 */
import type it from './it';

/** English texts. A key that only Italian holds is left out here and shows the Italian text. */
const en: Partial<Record<keyof typeof it, string>> = {
  already_have_account: 'Already have an account?',
  app_slogan: 'The First Fantasy Manager',
  are_you_sure_label: 'Are You Sure?',
  auction_tab: 'Auctions',
  back_button_label: 'Back',
  cancel_dialog_action_btn: 'Cancel',
  confirm_dialog_action_btn: 'Confirm',
  continue_btn: 'Continue',
  creators_title: 'Creators',
  error_label: 'Error',
  game_eng_tab: 'BRV',
  home_nav_label: 'Home',
  insert_email_label: 'Enter Email',
  insert_password_label: 'Enter Password',
  login_label: 'Login',
  logout_label: 'Logout',
  no_account_text: "Don't have an account?",
  page_under_development: 'Page still under development',
  profile_label: 'Profile',
  register_title: 'Sign up',
  registration_label: 'Registration',
  repeat_password_label: 'Repeat Password',
  retry_button_label: 'Try again',
  start_failed_text: "We can't reach Brivolo. Check your connection and try again.",
  wait_time_label: 'Wait {{minutes}} min {{seconds}} sec',
};

export default en;
