import type { SignInReply } from '@/api/main/account';
import type { AuthUser } from '@/store/slices/auth';
import type { IdTokenPayload } from './token';

export function authUser({ email, sub }: IdTokenPayload, reply: SignInReply): AuthUser {
  return {
    email,
    uid: sub,
    role: reply.role,
    image: reply.profile_image,
    username: reply.username,
    creator_id: reply.creator_id,
    state: reply.state,
    beta: reply.beta,
    last_platform: reply.last_platform,
    token: reply.token,
    brv: reply.brv,
    referral: reply.referral,
  };
}
