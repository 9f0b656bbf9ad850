/*
 * Supplies English texts for an app update, with separate subtitles for an optional and a required
 * one.
 */
import type { sb_mobileUpdate as polish } from '../pl/sb_mobileUpdate';

/**
 * The two changelog texts carry their own paragraph tags, so they need a place that renders
 * markup; the other values are plain text.
 */
export const sb_mobileUpdate: typeof polish = {
  buttonLater: 'Later',
  buttonNow: 'Update now',
  'changelog.description':
    '<p>We have just released an update of our app! Many improvements make it even faster and easier to use. Update now to enjoy the latest features!</p>',
  'changelog.title': '<p>A new version of the Kelvaro app is here!</p>',
  downloading: 'Downloading the update',
  goToKelvaro: 'Go to Kelvaro',
  pleaseTryAgain: 'We could not update the app. Check your connection and try again.',
  somethingWentWrong: 'Something went wrong',
  subtitleOptional: 'Update the app to get the latest features.',
  subtitleRequired: 'Install the latest version to keep using the app.',
  title: 'Update available',
  tryAgain: 'Try again',
};
