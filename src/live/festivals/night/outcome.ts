import { uniform } from '../../../core/chance';
import { open, showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { fesNewsNight } from '../desk/night-article';
import { type FestivalNight, type FestivalSlot, fesEntry, moveStanding } from '../record';
import { signed } from '../signed';
import { type NightHere, nightAt } from './night';
import { projectOfSet, songsOfSet, tracksOnStage } from './setlist';
import { talkAboutNight } from './talk';

export interface Tier {
  id: 'legendary' | 'great' | 'solid' | 'flat' | 'disaster';
  label: string;
  colour: string;
  from: number;
  /** The share of the possible results that this level gives. */
  brings: number;
  /** The change in the festival's opinion of the player. */
  standing: number;
}

const TIERS: readonly [...Tier[], Tier] = [
  { id: 'legendary', label: 'Career-defining', colour: '#ffd770', from: 78, brings: 1, standing: 2 },
  { id: 'great', label: 'A great set', colour: '#4ade80', from: 62, brings: 0.62, standing: 1 },
  { id: 'solid', label: 'Solid', colour: '#7dd3fc', from: 46, brings: 0.3, standing: 0 },
  { id: 'flat', label: 'It fell flat', colour: '#fb923c', from: 32, brings: 0.06, standing: -1 },
  {
    id: 'disaster',
    label: 'A disaster',
    colour: '#f87171',
    from: Number.NEGATIVE_INFINITY,
    brings: -0.1,
    standing: -2,
  },
];

/** The result for a score. */
export const fesNightTier = (score: number): Tier => TIERS.find(({ from }) => score >= from) ?? TIERS.at(-1)!;

export const isFlop = ({ standing }: Tier): boolean => standing < 0;

/** The share of the visitors who watch, by place on the poster. */
const REACH: Readonly<Record<FestivalSlot, number>> = { Headline: 1, 'Main Stage': 0.55, Undercard: 0.22 };

function resultsAt(
  { festival: { cap, prestige }, night: { slot } }: NightHere,
  { brings }: Tier,
): NonNullable<FestivalNight['rewards']> {
  const reach = cap * REACH[slot] * (1 + prestige / 90);
  return {
    fans: Math.round(reach * 0.42 * brings),
    buzz: Math.round((28 + prestige * 0.7) * brings),
    streams: Math.round(reach * 3.4 * Math.max(0, brings)),
  };
}

/**
 * The results of the night. They are worked out at the end of the show and then stored, so that the player gets exactly
 * what is shown.
 */
export const rewardsOf = (here: NightHere): NonNullable<FestivalNight['rewards']> =>
  here.night.rewards ?? resultsAt(here, fesNightTier(here.night.score));

/** Gives the player the results and ends the night. */
export function fesNightFinish(): void {
  const here = nightAt('result');
  if (!here) return;
  const { festival, night } = here;
  const { fid, year, slot, score, guest = null, ride } = night;
  const tier = fesNightTier(score);
  const { fans, buzz, streams } = rewardsOf(here);

  state.fans = Math.max(0, Math.round(state.fans + fans));
  state.buzz = Math.max(0, Math.round(state.buzz + buzz));
  const songs = heardTonight(night);
  for (const song of songs) {
    const share = streams / songs.length;
    song.weeklyStreams = Math.round(song.weeklyStreams + share * uniform(0.6, 1.4));
    song.streams = Math.round(song.streams + share);
  }

  const entry = fesEntry(fid, year);
  if (entry) {
    const project = projectOfSet(night);
    Object.assign(entry, {
      status: isFlop(tier) ? 'flopped' : 'performed',
      slot,
      result: tier.id,
      score,
      played:
        night.project === null ? songs.slice(0, 8).map(({ title }) => title) : project ? [project.title] : [],
      guest,
      ride: ride?.name ?? null,
    });
  }
  moveStanding(fid, tier.standing);
  fesNewsNight(festival, tier.id, score, slot, guest);
  talkAboutNight(festival, tier.id);
  state.fes.night = null;
  updateUI();
  showToast(tier.label, `${festival.short} · ${signed(fans)} fans`, isFlop(tier) ? 'error' : 'success');
  open('fesOpenDetail', { id: fid });
}

const MOST_HEARD = 6;

/** The songs played. Without a choice by the player, these are the hits. */
function heardTonight(night: FestivalNight): Song[] {
  const project = projectOfSet(night);
  const played = project ? tracksOnStage(project) : songsOfSet(night);
  if (played.length > 0) return played;
  return releasedSongs()
    .sort((one, other) => other.streams - one.streams)
    .slice(0, MOST_HEARD);
}
