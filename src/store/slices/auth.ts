import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AuthUser {
  email: string;
  uid: string;
  /** "user" for an ordinary account; anything else marks a creator's. */
  role: string;
  image: string | null;
  username: string | null;
  creator_id: string | null;
  /** "deleting" once the person has asked to remove the account. */
  state?: string;
  beta?: boolean;
  last_platform?: string;
  /** The device's push-notification token, not the sign-in's. */
  token?: string | null;
  /** Has a team in the manager game. */
  brv?: boolean;
  referral?: string | null;
}

export interface AuthState {
  user: AuthUser | null;
  /** The ID token that every HTTP client sends as its bearer. */
  token: string | null;
  /** No service accepts the bearer any more, nor can it be renewed: only signing in again helps. */
  isExpired?: boolean;
  /** Whether the open auction's realtime connection is up; absent while no auction is open, or not yet known. */
  connected?: boolean;
}

const initialState: AuthState = { user: null, token: null };

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setCredentials(state, action: PayloadAction<{ token: string }>) {
      state.token = action.payload.token;
      state.isExpired = false;
    },
    expireCredentials(state) {
      state.isExpired = true;
    },
    setUser(state, action: PayloadAction<{ user: AuthUser | null }>) {
      state.user = action.payload.user;
    },
    logout(state) {
      state.user = null;
      state.token = null;
      state.isExpired = false;
    },
    setIsConnected(state, action: PayloadAction<Pick<AuthState, 'connected'>>) {
      state.connected = action.payload.connected;
    },
  },
});

export const { setCredentials, expireCredentials, setUser, logout, setIsConnected } = authSlice.actions;
export const authReducer = authSlice.reducer;

export const selectCurrentUser = (state: { auth: AuthState }) => state.auth.user;
