import type { ProfileData } from '@/app/auth';
import { stringifyParams } from '@/app/routes';

export interface ChatUser {
  email?: string;
  name?: string;
}

/** Who talks to the support: what a screen has handed over counts before the profile. */
export function getChatUser(
  profile: Pick<ProfileData, 'email' | 'fullName'>,
  handedOver?: { email: string; userName: string },
): ChatUser {
  return {
    email: handedOver?.email || profile.email,
    name: handedOver?.userName || profile.fullName,
  };
}

export const getSupportChatUrl = (origin: string, licenseId: string, { email, name }: ChatUser) =>
  `${origin}/customer/action/open_chat?${stringifyParams({
    license_id: licenseId,
    email: email || null,
    name: name || null,
  })}`;
