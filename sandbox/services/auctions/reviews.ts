/*
 * Lets members of public leagues rate each other with 0 to 5 stars. Reviews lie in one shared
 * list, and a review is identified by the announcement, the giver and the receiver together. The
 * same two people can therefore rate each other once in each league they share.
 */
import type { Call } from '../../http/call';
import { isNumber } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Account } from '../../state/state';
import { teamOf } from './access';
import { announcedLeague, listJoinedAnnouncements } from './board';

/** Whom the caller plays with in public leagues, each with the stars that he gave him, if any. */
export function listReviews(call: Call, account: Account) {
  const { reviews } = call.context.state.auctions;
  // Teams without a holder and the caller's own are left out, so each row stands for somebody he
  // can rate.
  return listJoinedAnnouncements(call, account).flatMap(({ find_fanta_league_id, fantaleague }) =>
    (fantaleague?.fantateams ?? [])
      .filter(({ user_id }) => user_id && user_id !== account.id)
      .map(({ user_id, team_name }) => {
        const given = reviews.find(
          (review) =>
            review.find_fanta_league_id === find_fanta_league_id &&
            review.from_user_id === account.id &&
            review.to_user_id === user_id,
        );
        // null means not yet rated, which differs from a rating of 0; `??` keeps the zero.
        return { find_fanta_league_id, to_user_id: user_id, team_name, rating: given?.rating ?? null };
      }),
  );
}

export function saveReview(call: Call, { id }: Account) {
  const { auctions } = call.context.state;
  const { announcement, league } = announcedLeague(call);
  const to_user_id = call.requiredText('to_user_id');
  const { rating } = call.fields;
  if (!isNumber(rating) || rating < 0 || rating > 5) throw new Refusal(400, '"rating" runs from 0 to 5');
  // Both the giver and the receiver must hold a team in this league now, and nobody can rate
  // himself.
  if (to_user_id === id || ![id, to_user_id].every((user) => teamOf(league, user))) {
    throw new Refusal(403, 'Si valutano solo i compagni di lega');
  }
  const { find_fanta_league_id } = announcement;
  const review = { find_fanta_league_id, from_user_id: id, to_user_id, rating };
  const isSame = (other: typeof review) =>
    other.find_fanta_league_id === find_fanta_league_id &&
    other.from_user_id === id &&
    other.to_user_id === to_user_id;
  // Removing the earlier review first makes a second rating replace it, so listReviews finds one
  // match at most.
  auctions.reviews = [...auctions.reviews.filter((other) => !isSame(other)), review];
  return review;
}
