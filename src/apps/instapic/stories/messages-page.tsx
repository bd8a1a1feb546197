/*
 * Lists the artists to whom the player has replied, with one row for each artist however many
 * answers there are. The rows come straight from the answers in the state, and a click opens that
 * artist's story. Without answers, a message explains how to start.
 */
import { timeAgo } from '../../../common/time-ago';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { faceOf } from '../../../world/artists/account-picture';
import { Face } from '../pieces/face';
import { way } from '../way';

/** The artists whose stories the player has answered, each with the last answer. */
export function MessagesPage() {
  // Keeps an answer only if it is the first in the list to its artist: of answers to A, B and A,
  // the first two stay. This gives the last answer only as long as the state holds the newest
  // first. It also makes `to` unique, which the rows need for their keys.
  const newest = state.storyAnswers.filter(
    ({ to }, place, all) => all.findIndex((answer) => answer.to === to) === place,
  );
  return (
    <>
      <ScreenHeader title="Messages" />
      {newest.length === 0 ? (
        <EmptyState icon="paper-plane" title="No messages yet">
          Open someone's story and tell them what you think.
        </EmptyState>
      ) : (
        <div class="px-edge">
          {newest.map(({ to, text, week }) => (
            <SheetRow
              key={to}
              picture={<Face name={to} picture={faceOf({ name: to })} size={44} />}
              value={<bdi>{to}</bdi>}
              line={
                <span class="line-clamp-2">{sentence`You: ${<bdi>{text}</bdi>} · ${timeAgo(week)}`}</span>
              }
              onClick={() => way.visit('story', { artist: to })}
            />
          ))}
        </div>
      )}
    </>
  );
}
