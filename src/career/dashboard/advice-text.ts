import { bestJob } from '../../common/jobs';
import { chanceText } from '../../common/likely';
import { inDollars } from '../../common/price';
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { isDue, isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { inWords, kindOf, releaseText, type StepText } from '../../music/album-creator/next-release';
import { isKnownSingle } from '../../music/album-creator/suggested-album';
import { nextFormat } from '../../music/catalog/next-format';
import { weeksOfSilence } from '../../music/release/waiting';
import { costOf, recordNext, suggestedSession, wagesOf } from '../../music/studio/suggested-session';
import { switchView } from '../../shell/router/switch-view';
import { theShow } from '../awards/the-show';
import { bringOutLead } from '../evolution/comeback/awaited';
import { nextMarket, offerIn } from '../evolution/fans/offers';
import { interviewTab } from '../interviews/invitations';
import { nextLevel, rankAhead } from '../levels/level-up';
import { LONG_SILENCE, takeUp } from './advice';
import type { NextStep } from './next-step';

/** The text for a suggested step, and the screen it opens. */
export function adviceText(step: NextStep): StepText {
  const text = textOf(step);
  return {
    ...text,
    go() {
      takeUp(step);
      text.go();
    },
  };
}

function textOf(step: NextStep): StepText {
  switch (step.what) {
    case 'festival':
      return {
        icon: 'music',
        name: 'Go To The Festival',
        why: 'You are on today.',
        go: () => open('goToFestival'),
      };
    case 'tour':
      return { icon: 'ticket', ...waitingTour(), go: () => open('touring') };
    case 'comeback':
      return {
        icon: 'bolt',
        name: 'Plan your comeback',
        why: 'Your break is over. Everybody waits to see what comes next.',
        go: () => open('openCareerEvolutionHub', { section: 'break' }),
      };
    case 'lead record':
      return bringOutLead(step);
    case 'interview':
      return {
        icon: 'microphone',
        name: step.isAccepted ? 'Give your interview' : 'Talk to the press',
        why: step.isAccepted
          ? `${step.outlet} is ready for you.`
          : `${step.outlet} would like to talk to you.`,
        go() {
          open('openInterviewHub');
          interviewTab.set(step.isAccepted ? 'scheduled' : 'requests');
        },
      };
    case 'release album':
    case 'make album':
    case 'release': {
      const text = releaseText(step);
      const rank = rankAhead();
      if (!rank) return text;
      const isForCharts = step.what === 'make album' && step.album.songs.some(isKnownSingle);
      const how = isForCharts ? 'A new song stands out beside two singles.' : 'Radio and campaigns lift it.';
      return { ...text, why: `${goalOf(rank)} ${how}` };
    }
    case 'star': {
      const { name, price } = step.guest;
      const rank = rankAhead();
      const missing = (nextLevel()?.req.fans ?? 0) - state.fans;
      const why = rank
        ? `${goalOf(rank)} Their fans would listen, too`
        : `Your next level needs ${formatCompact(missing)} more fans. Theirs would listen`;
      return {
        icon: 'user-plus',
        name: `Sing with ${name}`,
        why: `${why}, for ${formatMoney(price)}.`,
        go: () => recordNext(step.guest),
      };
    }
    case 'single': {
      const { id, title, collabs } = step.song;
      const [guest] = collabs;
      return {
        icon: 'music',
        name: 'Bring out a single',
        why: guest
          ? `“${title}” with ${guest.name} could open among the first ten.`
          : `People who know “${title}” listen to the next EP, too.`,
        go: () => open('openReleaseStrategy', { id }),
      };
    }
    case 'pitch album': {
      const { id, title, type, approvalStatus } = step.album;
      return {
        icon: 'headphones',
        name: `Play your ${kindOf(type)} to your label`,
        why:
          approvalStatus === 'rejected'
            ? `They passed on “${title}”. Ask them again: it can't come out without their word.`
            : `“${title}” is finished, and can't come out without their word.`,
        go: () => open('pitchItemToLabel', { kind: 'project', id }),
      };
    }
    case 'pitch': {
      const { id, title } = step.song;
      return {
        icon: 'headphones',
        name: 'Play a song to your label',
        why: `“${title}” can't come out without their word.`,
        go: () => open('pitchItemToLabel', { kind: 'song', id }),
      };
    }
    case 'answer label': {
      const { id, title } = step.song;
      return {
        icon: 'headphones',
        name: 'Talk to your label',
        why: `They passed on “${title}”. That need not be the end of it.`,
        go: () => open('openAnrRejectionOptions', { id }),
      };
    }
    case 'promote': {
      const { id, title } = step.song;
      return {
        icon: 'bullhorn',
        name: 'Make your new song known',
        why: isReleased(step.song)
          ? `An interview about “${title}” costs no money.`
          : `An interview about “${title}” costs no money, and finds fans before it is out.`,
        go: () => open('startSongPromoInterview', { id }),
      };
    }
    case 'dance': {
      const { song } = step;
      const dance = {
        icon: 'fire',
        name: `Start a dance to “${song.title}”`,
        go: () => open('openDanceChallengeStudio', { id: song.id }),
      };
      if (!('hit' in step)) return { ...dance, why: 'Whoever dances to it waits for the day it comes out.' };
      const { missing, needs, closest } = step.hit;
      const asked =
        missing === 1
          ? `a hit: ${formatCompact(needs)} streams`
          : `${missing} hits: ${formatCompact(needs)} streams each`;
      return {
        ...dance,
        why: `Your next level still needs ${asked}. The closest song has ${formatCompact(closest)}.`,
      };
    }
    case 'award night':
      return {
        icon: 'star',
        name: 'Walk the red carpet',
        why: `${step.show.name}: tonight, and you are nominated.`,
        go: () => open('openAwardDetail', { showId: step.show.id }),
      };
    case 'award': {
      const { show, contender, chance } = step;
      return {
        icon: 'trophy',
        name: `Enter ${theShow(show)}`,
        why: `“${contender.title}” has a ${chanceText(chance)} chance of a nomination.`,
        go: () => open('openAwardDetail', { showId: show.id }),
      };
    }
    case 'apply':
      return { icon: 'guitar', ...step.advice };
    case 'gig':
      return { icon: 'guitar', ...step.advice };
    case 'playlist':
      return { icon: 'headphones', ...step.advice };
    case 'clip':
      return { icon: 'clapperboard', ...step.advice };
    case 'plan tour':
      return { icon: 'ticket', ...step.advice };
    case 'first product':
    case 'restock':
      return { icon: 'shirt', ...step.advice };
    case 'video':
      return { icon: 'clapperboard', ...step.advice };
    case 'invitation':
      return { icon: 'champagne-glasses', ...step.advice };
    case 'train':
      return { icon: 'graduation-cap', ...step.advice };
    case 'share photo':
      return { icon: 'camera', ...step.advice };
    case 'label':
      return { icon: 'handshake', ...step.advice };
    case 'work':
      return {
        icon: 'briefcase',
        name: 'Find a job',
        why: `${formatMoney(bestJob()?.wage ?? 0)} a week, which is more than your music pays.`,
        go: () => open('renderJobCenter', { tab: 'avail' }),
      };
    case 'win fans': {
      const { price, wins } = offerIn(nextMarket());
      return {
        icon: 'users',
        name: 'Win new fans',
        why: `The next level needs ${formatCompact(step.missing)} more. For ${inDollars(price)} a campaign finds ${formatCompact(wins[0])} at least.`,
        go: () => switchView('fan-breakdown'),
      };
    }
    case 'record':
      return recording(step.waiting);
  }
}

const goalOf = (rank: number): string =>
  rank === 1 ? 'Your next level needs a number one.' : `Your next level needs a song in the Top ${rank}.`;

/** What to do next for the tour: start it, play a show, or end it. */
function waitingTour(): { name: string; why: string } {
  const { schedule = [], phase, weeksSelling } = state.tour;
  if (!schedule.some(isPending)) {
    return { name: 'Complete your tour', why: 'All shows are played, and the crew wants to go home.' };
  }
  const due = schedule.find((stop) => isDue(stop, state.week));
  if (phase === 'selling' || !due) {
    return { name: 'Begin your tour', why: `Tickets have been on sale for ${weeksSelling} weeks.` };
  }
  const sold = (due.inventory?.lines ?? []).reduce((sum, line) => sum + line.sold, 0);
  const who = sold > 0 ? `${formatNumber(sold)} people have a ticket for` : 'The doors are open at';
  return { name: `Play ${due.city} tonight`, why: `${who} ${due.venue}.` };
}

function recording(waiting: number): StepText {
  const draft = state.songCreationDraft;
  if (draft) {
    return {
      icon: 'microphone-lines',
      name: 'Finish your song',
      why: `“${draft.title?.trim() || 'Your next track'}” waits in the studio.`,
      go: () => open('openSongCreator', { resume: true }),
    };
  }
  const session = suggestedSession();
  const silence = weeksOfSilence();
  const format = nextFormat();
  const enough = format === 'EP' ? 3 : 8;
  const goal = format === 'EP' ? 'an EP' : 'an album';
  const why = [
    silence >= LONG_SILENCE && `Your last music came out ${silence} weeks ago.`,
    waiting === 0
      ? 'Nothing waits in the vault.'
      : waiting < enough
        ? `${inWords(waiting)} ${waiting === 1 ? 'waits' : 'wait'} in the vault. ${inWords(enough)} make ${goal}.`
        : `${inWords(waiting)} wait in the vault. That's enough for ${goal}, but one more helps.`,
    `${wagesOf(session.credits) > 0 ? 'With people who help you, it' : 'It'} costs ${formatMoney(costOf(session))}.`,
  ];
  return {
    icon: 'microphone-lines',
    name: 'Record a new song',
    why: why.filter(Boolean).join(' '),
    go: () => recordNext(),
  };
}
