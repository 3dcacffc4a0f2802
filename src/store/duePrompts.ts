import type { CurrentUser } from '@/common/types';

export type DuePrompts = { showReview: boolean; showTellAFriend: boolean };

/** Which of the rating and the tell-a-friend prompt the service wants this user to see. */
export function duePrompts(user: Partial<CurrentUser>): DuePrompts {
  return {
    showReview: user.show_rating_popup === true && user.rating_popup_shown !== true,
    showTellAFriend: user.show_tell_a_friend_popup === true,
  };
}
