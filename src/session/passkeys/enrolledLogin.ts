import { appStorage } from '@/app/storage';

const REGISTERED_PASS_KEY_USER = 'passKeyUser';

/** The one account that was enrolled last on this device. It outlives a sign-out. */
export const enrolledLogin = {
  read: () => appStorage.getData(REGISTERED_PASS_KEY_USER),
  save: (login: string) => appStorage.setData(REGISTERED_PASS_KEY_USER, login),
  /** Another account may have been enrolled meanwhile, which stays. */
  async forget(login: string) {
    if ((await enrolledLogin.read()) === login)
      await appStorage.removeItem(REGISTERED_PASS_KEY_USER);
  },
};
