/*
 * Lets two friends agree on a friendly match for the current game day. The sender's challenge
 * waits in the shared game state until the other one accepts it, which turns it into a match.
 * Sending and accepting go through the same checks, made anew each time, so a challenge that could
 * be sent may still be refused on acceptance.
 */
import type { FriendlyMatchRequest } from '@/api/game/friends';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import { type Account, lookUp } from '../../state/state';
import { dayNow, deadline } from '../../world/game/gameDay';
import { lastDay } from '../../world/season';
import { newMatch } from './creatorMatches';
import { friendsOf } from './friends';
import { managerOf, refuseWithoutTeam } from './managers';
import { sideOf } from './matchViews';
import { refuse } from './refuse';

/**
 * Being at home or away counts alike; matches of another type do not occupy the day.
 */
const plays = ({ state }: Context, id: string, today: number) =>
  state.game.matches.some(
    ({ type, day, team_home, team_away }) =>
      type === 'friendly' && day === today && [team_home, team_away].includes(id),
  );

/** The match day's challenges, those that he has sent and those that he has received. */
export function listChallenges({ context, origin }: Call, { id }: Account): FriendlyMatchRequest[] {
  const today = dayNow(context);
  // Accepting is what removes challenges here, not the passing of a day, so older ones have to be
  // filtered out. Without the day, sides holds just the two user ids.
  return context.state.game.challenges
    .filter(({ day, ...sides }) => day === today && Object.values(sides).includes(id))
    .map(({ user_request_id, user_receive_id }) => ({
      user_request_id,
      user_receive_id,
      user_request_info: sideOf(context, user_request_id, origin),
    }));
}

/** Why these two cannot agree on a friendly match now. */
function hindrance(call: Call, account: Account, friend: string) {
  // The order decides which reason is shown when several apply. Undefined means that nothing
  // stands in the way.
  const { context } = call;
  const today = dayNow(context);
  if (!managerOf(call, account)) return refuseWithoutTeam();
  if (!friendsOf(context.state, account.id).includes(friend)) {
    return refuse('NO_FRIEND', 'Potete sfidarvi solo se siete amici');
  }
  if (!lookUp(context.state.game.managers, friend)) {
    return refuse('NO_TEAM', 'Il tuo amico non ha ancora creato la sua squadra');
  }
  // The exact moment of the deadline is already too late.
  if (today > lastDay || context.clock.now() >= deadline(context, today)) {
    return refuse('MARKET_CLOSED', 'Le partite della giornata sono già iniziate');
  }
  if (plays(context, account.id, today)) return refuse('OCCUPIED', 'Hai già una sfida per questa giornata');
  if (plays(context, friend, today)) {
    return refuse('OCCUPIED', 'Il tuo amico ha già una sfida per questa giornata');
  }
  return undefined;
}

export function challenge(call: Call, account: Account) {
  const friend = call.requiredText('friend_id');
  const refusal = hindrance(call, account, friend);
  if (refusal) return refusal;
  const { challenges } = call.context.state.game;
  const day = dayNow(call.context);
  // Only the same direction is a repeat: after A has challenged B, B can still challenge A.
  const isSent = challenges.some(
    (sent) => sent.day === day && sent.user_request_id === account.id && sent.user_receive_id === friend,
  );
  if (isSent) return refuse('SENT', 'Hai già sfidato questo amico');
  challenges.push({ user_request_id: account.id, user_receive_id: friend, day });
  return {};
}

/** The challenger plays at home. Whatever else the two have sent and received is settled with it. */
export function acceptChallenge(call: Call, account: Account) {
  const friend = call.requiredText('friend_id');
  const refusal = hindrance(call, account, friend);
  if (refusal) return refusal;
  const { game } = call.context.state;
  const day = dayNow(call.context);
  // The ids are the other way round than in challenge, so nobody can accept what he sent himself.
  const isOpen = game.challenges.some(
    (sent) => sent.day === day && sent.user_request_id === friend && sent.user_receive_id === account.id,
  );
  if (!isOpen) return refuse('NO_CHALLENGE', 'Questa sfida non è più valida');
  game.matches.push(newMatch({ type: 'friendly', day, team_home: friend, team_away: account.id }));
  // Drops what names either of the two, whatever its day: when A accepts B, a challenge from C to
  // A goes too, one from C to D stays.
  game.challenges = game.challenges.filter(
    ({ user_request_id, user_receive_id }) =>
      ![user_request_id, user_receive_id].some((id) => id === friend || id === account.id),
  );
  return {};
}
