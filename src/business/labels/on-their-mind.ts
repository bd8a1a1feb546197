/*
 * Picks the one thing that the label talks about during a visit, together with the action that
 * deals with it. The checks run in a fixed order and the first match returns, so moving one
 * changes what the player hears. Actions are functions, so nothing opens until one is called.
 */
import { open } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { albumAtLabel, turnedDownSong, unheardSong, waitingSongs } from '../../music/release/waiting';
import { SHELVED_BELOW } from '../../sim/week/label-and-tax';
import { songOnAir } from './meeting';
import { _getLabelObligationCount } from './obligations';
import { hasOfferLapsed } from './renewal';

/** Something that the head of A&R talks about during a visit, and what the player can do about it. */
export interface Matter {
  says: string;
  name: string;
  /** Missing if there is nothing to do. */
  go?: () => unknown;
}

export function onTheirMind(): Matter {
  // This is also 0 without a signed contract, because then there are no obligations.
  const owed = _getLabelObligationCount();
  const toContract = () => open('openContractObligations');
  if (songOnAir()) return { says: 'Shh. Turn it up.', name: 'They Are Listening' };
  const rejected = turnedDownSong();
  if (rejected) {
    return {
      says: `About “${rejected.title}”: I said no. I didn't say never.`,
      name: 'Answer Them',
      go: () => open('openAnrRejectionOptions', { id: rejected.id }),
    };
  }
  // Below this limit, cleared and unheard songs aren't mentioned, but a rejected song still comes
  // first.
  if (state.label.relationship < SHELVED_BELOW) {
    return {
      says: "I can't get you a meeting here. Not even with me.",
      name: 'Make Up With Them',
      go: () => open('openLabelPRService'),
    };
  }
  // While `hasOfferLapsed` returns false, a fulfilled contract hides everything below. Afterwards,
  // the later checks run with nothing owed.
  if (owed === 0 && !hasOfferLapsed()) {
    return { says: "You've kept your word. So, what now?", name: 'Decide: Stay or Go', go: toContract };
  }
  const [cleared] = waitingSongs();
  if (cleared) {
    return {
      says: `“${cleared.title}” is cleared. Why can't I hear it on the radio?`,
      name: 'Release It',
      go: () => open('openReleaseStrategy', { id: cleared.id }),
    };
  }
  if (unheardSong()) {
    return {
      says: 'Is that a new one in your pocket? Let me hear it.',
      name: 'Play Them a Song',
      go: () => open('pitchSongToAR'),
    };
  }
  const album = albumAtLabel();
  // A pending album isn't offered for another pitch and falls through to the checks below.
  if (album && album.approvalStatus !== 'pending') {
    return {
      says:
        album.approvalStatus === 'rejected'
          ? 'I want that album. I want it better.'
          : "A whole album, and I'm the last to hear about it?",
      name: 'Play Them Your Album',
      go: () => open('pitchItemToLabel', { kind: 'project', id: album.id }),
    };
  }
  const isListening = [...state.songs, ...state.projects].some(
    (work) => canComeOut(work) && work.approvalStatus === 'pending',
  );
  // The text and the button are chosen separately: with a pending song and two things owed, the
  // label says it is listening, and the button still reads “See What You Owe”.
  return {
    says: isListening ? "We're listening. We'll call you." : remindOf(owed),
    name: owed === 0 ? 'See Your Contract' : 'See What You Owe',
    go: toContract,
  };
}

function remindOf(owed: number): string {
  if (owed === 0) return 'You owe me nothing. So surprise me.';
  return `${owed === 1 ? 'One more thing' : `${owed} more`} to deliver. No pressure. Some pressure.`;
}
