/*
 * Turns a suggested step into what the player reads: an icon, a name, a reason and the screen that
 * a tap opens. `adviceText` gets the wording from `textOf` and the effort from `energyOf`, joins
 * them, and wraps the tap so that it's also recorded as followed. `textOf` handles each kind of
 * step in one switch and leaves the longer cases to helpers for charts, tours and recording. The
 * figures come from the current state, so a text is right for the moment at which it's built.
 */
import { bestJob } from '../../common/jobs';
import { effort, inDollars } from '../../common/price';
import { capitalised, formatCompact, formatMoney, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { isDue, isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { bestSongOutlook } from '../../music/album-creator/album-outlook';
import {
  inWords,
  kindOf,
  type ReleaseStep,
  releaseText,
  type StepText,
} from '../../music/album-creator/next-release';
import { isKnownSingle } from '../../music/album-creator/suggested-album';
import { counted } from '../../music/catalog/counted';
import { ownSongs } from '../../music/catalog/ownership';
import { dancePrice } from '../../music/promotion/campaigns/dance';
import { interviewPrice } from '../../music/promotion/interview/interview';
import { pressRunOutlook } from '../../music/promotion/rollout/before-release';
import { bestTrackOutlook } from '../../music/release/album/outlook';
import { nextFormat } from '../../music/release/next-format';
import { singleOutlook } from '../../music/release/single-outlook';
import { LONG_SILENCE, weeksOfSilence } from '../../music/release/waiting';
import { freshSession } from '../../music/studio/new-session';
import { receiptOf, totalOf } from '../../music/studio/receipt';
import { costOf, hiredFor, suggestedSession } from '../../music/studio/suggested-session';
import { switchView } from '../../shell/router/switch-view';
import { theShow } from '../awards/the-show';
import { bringOutLead } from '../evolution/comeback/awaited';
import { nextMarket, offerIn } from '../evolution/fans/offers';
import { interviewTab } from '../interviews/invitations';
import { nextLevel, rankAhead } from '../levels/level-up';
import { takeUp } from './advice';
import { type NextStep, OFFERS } from './next-step';

/** The text for a suggested step, and the screen it opens. */
export function adviceText(step: NextStep): StepText {
  const text = textOf(step);
  // Kept apart from the wording, so the cases in `textOf` needn't mention energy. If there is no
  // effort to name, the reason stays as it is.
  const takes = effort(energyOf(step));
  return {
    ...text,
    takes,
    why: takes ? `${text.why} ${sentence`It takes ${takes}.`}` : text.why,
    // Replaces the `go` that came with `text`. `takeUp` goes first: it clears the count of ignored
    // weeks for this kind and notes the step as opened, even if opening the screen then fails.
    go() {
      takeUp(step);
      text.go();
    },
  };
}

/** The energy that the first tap takes, or the session that is prepared. */
function energyOf(step: NextStep): number {
  // Steps that bring their own advice state their own energy. They have to be sorted out first,
  // since the switch covers the remaining kinds.
  if ('advice' in step) return step.advice.energy ?? 0;
  switch (step.what) {
    case 'promote':
      return interviewPrice(step.song).energy ?? 0;
    case 'dance':
      return dancePrice('Organic').energy ?? 0;
    case 'star':
    case 'record':
      // With a draft in the studio no new session is prepared, so there's nothing to add up.
      // Otherwise the suggested fields replace those of a fresh session, and the receipt for the
      // result gives the energy.
      return state.songCreationDraft
        ? 0
        : totalOf(receiptOf({ ...freshSession(), ...suggestedSession() })).energy;
    default:
      return 0;
  }
}

/**
 * The switch has no default on purpose of the return type: under strict null checks, TypeScript
 * reports a kind of step that has no case here.
 */
function textOf(step: NextStep): StepText {
  // The icon comes first in the object, so an advice with an icon of its own would replace it.
  if ('advice' in step) return { icon: OFFERS[step.what], ...step.advice };
  switch (step.what) {
    case 'festival':
      return {
        icon: 'music',
        name: 'Go To The Festival',
        why: "You're playing today.",
        // Wrapped in a function, here and in the cases below, so that the screen opens at the tap
        // and not while the text is built.
        go: () => open('goToFestival'),
      };
    case 'tour':
      return { icon: 'ticket', ...waitingTour(), go: () => open('touring') };
    case 'comeback':
      return {
        icon: 'bolt',
        name: 'Plan your comeback',
        why: "Your break is over, and everyone wants to know what's next.",
        go: () => open('openCareerEvolutionHub', { section: 'break' }),
      };
    case 'lead record':
      return bringOutLead(step);
    case 'interview':
      return {
        icon: 'microphone',
        name: 'Give your interview',
        why: sentence`${step.outlet} is ready for you.`,
        // Also switches the hub to the scheduled interviews. A mere request, below, leaves the tab
        // as it is.
        go() {
          open('openInterviewHub');
          interviewTab.set('scheduled');
        },
      };
    case 'interview request':
      return {
        icon: 'microphone',
        name: 'Talk to the press',
        why: sentence`${step.outlet} would like to talk to you.`,
        go: () => open('openInterviewHub'),
      };
    case 'release album':
    case 'make album':
    case 'release': {
      const text = releaseText(step);
      const rank = rankAhead();
      // If the next level waits for a chart place, the reason is about that place instead. Icon,
      // name and `go` stay those of the release.
      return rank ? { ...text, why: `${goalOf(rank)} ${chanceAt(rank, step)}` } : text;
    }
    case 'star': {
      const { name, price } = step.guest;
      const rank = rankAhead();
      // Used only if no chart place is awaited. A level that needs 50,000 fans leaves 8,000
      // missing for a player with 42,000.
      const missing = (nextLevel()?.req.fans ?? 0) - state.fans;
      const why = rank ? goalOf(rank) : sentence`Your next level needs ${formatCompact(missing)} more fans.`;
      return {
        icon: 'user-plus',
        name: sentence`Sing with ${name}`,
        why: sentence`${why} Their fans will hear it too, for ${formatMoney(price)}.`,
        go: () => open('openSongCreator', { guest: step.guest }),
      };
    }
    case 'single': {
      const { id, title, collabs } = step.song;
      // Only the first guest is named. Without any, `guest` is undefined and the text speaks of
      // the next EP instead.
      const [guest] = collabs;
      return {
        icon: 'music',
        name: 'Release a single',
        why: guest
          ? sentence`“${title}” with ${guest.name} could start in the top ten.`
          : sentence`Everyone who hears “${title}” will be waiting for your next EP.`,
        go: () => open('openReleaseStrategy', { id }),
      };
    }
    case 'pitch album': {
      const { id, title, type, approvalStatus } = step.album;
      return {
        icon: 'headphones',
        name: sentence`Play your ${kindOf(type)} for your label`,
        why:
          approvalStatus === 'rejected'
            ? sentence`They passed on “${title}”. Ask again, because you can't release it without their OK.`
            : sentence`“${title}” is finished, but you can't release it without their OK.`,
        go: () => open('pitchItemToLabel', { kind: 'project', id }),
      };
    }
    case 'press run': {
      const { id, title, type } = step.album;
      return {
        icon: 'newspaper',
        name: sentence`Tell the press about your ${kindOf(type)}`,
        why: sentence`It would win you about ${formatCompact(pressRunOutlook(step.album))} fans before “${title}” is out.`,
        go: () => open('showProjectDetails', { id }),
      };
    }
    case 'pitch': {
      const { id, title } = step.song;
      return {
        icon: 'headphones',
        name: 'Play a song for your label',
        why: sentence`You can't release “${title}” without their OK.`,
        go: () => open('pitchItemToLabel', { kind: 'song', id }),
      };
    }
    case 'answer label': {
      const { id, title } = step.song;
      return {
        icon: 'headphones',
        name: 'Talk to your label',
        why: sentence`They passed on “${title}”, but you may change their minds.`,
        go: () => open('openAnrRejectionOptions', { id }),
      };
    }
    // The texts promise that it costs no money, which still holds when `adviceText` adds the
    // energy from `interviewPrice`.
    case 'promote': {
      const { id, title } = step.song;
      return {
        icon: 'bullhorn',
        name: 'Promote your new song',
        why: isReleased(step.song)
          ? sentence`An interview about “${title}” costs no money.`
          : sentence`An interview about “${title}” costs no money and gets people waiting for it.`,
        go: () => open('startSongPromoInterview', { id }),
      };
    }
    case 'dance': {
      const { song } = step;
      const dance = {
        icon: 'fire',
        name: sentence`Start a dance to “${song.title}”`,
        go: () => open('openDanceChallengeStudio', { id: song.id }),
      };
      // Without `hit`, the dance is for a song that people are still waiting for. With it, the
      // next level's missing hits become the reason.
      if (!('hit' in step))
        return { ...dance, why: 'Everyone who learns the dance will be waiting for release day.' };
      const { missing, needs, closest } = step.hit;
      // With 1 missing, the text asks for "a hit" and its streams. With 3, it says "3 hits" and
      // adds "each" to the streams.
      const asked =
        missing === 1
          ? `a hit: ${formatCompact(needs)} streams`
          : sentence`${missing} hits: ${formatCompact(needs)} streams each`;
      return {
        ...dance,
        why: sentence`Your next level still needs ${asked}. Your closest song has ${formatCompact(closest)}.`,
      };
    }
    case 'award night':
      // `theShow` gives "the Storyboards" for use within a sentence, so the reason that starts
      // with it needs a capital. The name in the next case has it in the middle and doesn't.
      return {
        icon: 'star',
        name: 'Walk the red carpet',
        why: sentence`${capitalised(theShow(step.show))} are tonight, and you're nominated.`,
        go: () => open('openAwardDetail', { showId: step.show.id }),
      };
    case 'award':
      return {
        icon: 'trophy',
        name: `Enter ${theShow(step.show)}`,
        why: 'An award is all your next level needs.',
        go: () => open('openAwardDetail', { showId: step.show.id }),
      };
    case 'work':
      return {
        icon: 'briefcase',
        name: 'Find a job',
        why: sentence`${formatMoney(bestJob()?.wage ?? 0)} a week. That's more than your music pays.`,
        // The wage in the text is 0 if there is no job to name. That the job beats the music isn't
        // checked here, so the step has to be suggested on that condition.
        go: () => open('renderJobCenter', { tab: 'avail' }),
      };
    case 'win fans': {
      // Price and winnings come from the same offer. `wins[0]` is the figure that the text
      // promises as "at least".
      const { price, wins } = offerIn(nextMarket());
      return {
        icon: 'users',
        name: 'Win new fans',
        why: sentence`The next level needs ${formatCompact(step.missing)} more. A campaign for ${inDollars(price)} will find at least ${formatCompact(wins[0])}.`,
        go: () => switchView('fan-breakdown'),
      };
    }
    case 'record':
      return recording(step.waiting);
  }
}

const goalOf = (rank: number): string =>
  rank === 1
    ? 'Your next level needs a number one.'
    : sentence`Your next level needs a song in the Top ${rank}.`;

/** What the song would open with, beside what such a place takes. */
function chanceAt(rank: number, step: ReleaseStep): string {
  // The latest chart is the last in the history. Places count from 1 but the array from 0, so rank
  // 10 reads index 9. An empty history or a chart that is too short gives undefined.
  const takes = state.chartHistory.hot100.at(-1)?.[rank - 1]?.weeklyStreams;
  // Without a figure to compare with, no forecast is made.
  if (!takes) return 'Radio and campaigns will help.';
  const needed = sentence`That takes about ${formatCompact(takes)} streams a week.`;
  if (step.what === 'release')
    return sentence`${needed} This song would open with about ${formatCompact(singleOutlook(step.song))}.`;
  if (step.what === 'release album')
    return sentence`${needed} Its best song would open with about ${formatCompact(bestTrackOutlook(step.album))}.`;
  // Only the step that makes a new album is left here, so the forecast is for the best song it
  // would have.
  const streams = formatCompact(bestSongOutlook(step.album));
  return step.album.songs.some(isKnownSingle)
    ? sentence`${needed} Alongside two of your singles, a new song would open with about ${streams}.`
    : sentence`${needed} Your best song would open with about ${streams}.`;
}

/** What to do next for the tour: start it, play a show, or end it. */
function waitingTour(): { name: string; why: string } {
  const { schedule = [], phase, weeksSelling } = state.tour;
  // Comes first, because the choice between starting and playing matters only while shows are
  // pending.
  if (!schedule.some(isPending)) {
    return { name: 'Complete your tour', why: "You've played every show. Time to wrap it up." };
  }
  const due = schedule.find((stop) => isDue(stop, state.week));
  // Past this check `due` is certain to exist, which the text about tonight's show relies on.
  if (phase === 'selling' || !due) {
    return {
      name: 'Begin your tour',
      why: sentence`Tickets have been on sale for ${counted(weeksSelling ?? 0, 'week')}.`,
    };
  }
  // Adds up the tickets of all lines: 300 and 120 make 420 people. A stop without an inventory
  // gives 0 and gets the text about open doors.
  const sold = (due.inventory?.lines ?? []).reduce((sum, line) => sum + line.sold, 0);
  return {
    name: sentence`Play ${due.city} tonight`,
    why:
      sold > 0
        ? sentence`${formatNumber(sold)} people have a ticket for ${due.venue}.`
        : sentence`The doors are open at ${due.venue}.`,
  };
}

/**
 * Words the suggestion to record, where `waiting` is the number of songs in the vault. An
 * unfinished draft goes first and is resumed, so neither the vault nor the price of a session is
 * mentioned then.
 */
function recording(waiting: number): StepText {
  const draft = state.songCreationDraft;
  if (draft) {
    return {
      icon: 'microphone-lines',
      name: 'Finish your song',
      why: `“${draft.title?.trim() || 'Your next track'}” is waiting in the studio.`,
      go: () => open('openSongCreator', { resume: true }),
    };
  }
  const session = suggestedSession();
  const silence = weeksOfSilence();
  const format = nextFormat();
  // With 2 songs waiting, an EP still lacks one, so the text says how many it takes. From 3 on it
  // says that they're enough. For an album the line is at 8.
  const enough = format === 'EP' ? 3 : 8;
  const goal = format === 'EP' ? 'an EP' : 'an album';
  // Up to three sentences: the silence, the vault and the price. A condition that fails leaves
  // `false` in its place, and that is filtered out before the rest is joined. The price is in any
  // case the last.
  const why = [
    silence >= LONG_SILENCE && sentence`Your last release was ${silence} weeks ago.`,
    waiting === 0
      ? // Beginners don't know the vault yet.
        ownSongs().length > 0 && 'Your vault is empty.'
      : waiting < enough
        ? `You have ${counted(waiting, 'song')} in the vault. ${inWords(enough)} make ${goal}.`
        : `You have ${counted(waiting, 'song')} in the vault. That's enough for ${goal}, but one more would help.`,
    `${hiredFor(session.credits) > 1 ? 'A session with a good team' : 'A session'} costs ${formatMoney(costOf(session))}.`,
  ];
  return {
    icon: 'microphone-lines',
    name: 'Record a new song',
    why: why.filter(Boolean).join(' '),
    go: () => open('openSongCreator', {}),
  };
}
