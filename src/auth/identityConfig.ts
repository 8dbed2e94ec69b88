import { settings } from '@/settings';

const { identity } = settings;

/** How the identity service's client is set up; hosted pages aside, accounts use the authentication API. */
export const identityConfig = {
  projectRegion: identity.region,
  identityRegion: identity.region,
  identityPoolId: identity.identityPoolId,
  userPoolId: identity.userPoolId,
  userPoolWebClientId: identity.userPoolWebClientId,
  oauth: {
    domain: identity.oauthDomain,
    scope: ['phone', 'email', 'openid', 'profile', identity.accountScope],
    redirectSignIn: identity.oauthRedirect,
    redirectSignOut: identity.oauthRedirect,
    responseType: 'code',
  },
  federationTarget: 'USER_POOLS',
  usernameAttributes: ['EMAIL'],
  signupAttributes: ['EMAIL'],
  verificationMechanisms: ['EMAIL'],
  socialProviders: ['GOOGLE', 'APPLE'],
  mfaConfiguration: 'OFF',
  mfaTypes: ['SMS'],
  passwordPolicy: { minLength: 8, characters: [] as string[] },
};
