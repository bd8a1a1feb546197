/*
 * Writes the public reaction to a sampled song, either its takedown or its viral success. Both
 * reports take their quoted names from one helper, send posts through another and print one news
 * story. They only add posts and news: changing the song's status or taking money is left to the
 * caller.
 */
import { printStory } from '../../../common/news';
import type { Outlet } from '../../../common/outlets.data';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { reachFrom } from '../../../common/post-reach';
import { postOfOthers } from '../../../common/posts';
import { pick } from '../../../core/chance';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { ChirpStats } from '../../../core/record/chirp';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

const { smz, popbase } = SPECIAL_ACCOUNTS;
/**
 * A copy of the popbase account under another name and handle, so the second takedown post comes
 * from a different voice. All other fields stay those of popbase.
 */
const musicNews = { ...popbase, name: 'Music News Daily', handle: 'MusicNewsDaily' };

/** Tells everybody that a song was taken down because of an uncleared sample. */
export function reportTakedown(song: Song): void {
  // The song must carry sampleData here, since this report has no check of its own and the names
  // would read "undefined" without it.
  const { player, title, sample } = namesIn(song);
  // Starts with a space because it is joined directly to the sentence before it. Unsigned players
  // get an empty string, which leaves that post without a gap.
  const label = state.label.signed ? ' The label is reportedly in emergency talks.' : '';
  post(
    smz,
    sentence`${player}'s song ${title} has been pulled from ALL streaming platforms after rights holders confirmed an uncleared sample of ${sample}. Copyright lawsuit incoming.`,
    reachFrom([50_000, 200_000], [8_000, 40_000], [2_000, 10_000], [500, 3_000]),
  );
  post(
    musicNews,
    sentence`BREAKING: ${title} by ${player} has been removed from Soundify, Tunix, and all major platforms.${label} This is very messy.`,
    reachFrom([30_000, 100_000], [5_000, 20_000], [1_000, 6_000], [300, 2_000]),
  );
  printStory({
    headline: sentence`${player}'s ${title} Pulled from All Platforms`,
    body: sentence`The track has been removed after rights holders confirmed an uncleared sample of ${sample}. Legal proceedings are underway.`,
    colorBorder: 'border-red-500',
    icon: 'fas fa-gavel',
    source: smz.name,
    isPlayer: true,
  });
}

/** Posts that a song has gone viral thanks to its sample. */
export function postSampleViralChirp(song: Song): void {
  // A song without a sample has nothing to praise, so neither a post nor a story appears.
  if (!song.sampleData) return;
  const { player, title, sample, sampled } = namesIn(song);
  // All three texts are built before one is picked. Only the third depends on the rights: it
  // praises the money if the sample was cleared and otherwise hopes that it was.
  const texts = [
    sentence`${player}'s new track ${title} is going crazy. That sample of ${sample} hits completely different in this context.`,
    sentence`Nobody expected ${player} to flip ${sampled} like that. ${title} is everywhere today.`,
    song.sampleData.cleared
      ? sentence`${title} by ${player} just hit the trending page. The sample clearance was worth every dollar.`
      : sentence`${title} by ${player} just hit the trending page. Let's hope that sample was cleared.`,
  ] as const;
  post(popbase, pick(texts), reachFrom([80_000, 400_000], [15_000, 80_000], [4_000, 20_000], [800, 5_000]));
  printStory({
    headline: sentence`${title} Goes Viral — Sample Flip of the Year`,
    body: sentence`${player}'s flip of ${sample} is dominating the charts and social media. The internet cannot stop talking about it.`,
    colorBorder: 'border-yellow-500',
    icon: 'fas fa-fire',
    source: popbase.name,
    isPlayer: true,
  });
}

/**
 * Adds the quotation marks here so that the texts above don't have to. For a sample of Old Gold by
 * The Elders, sampled is "Old Gold" in quotes, and sample is the same followed by "by The Elders".
 */
function namesIn({ title, sampleData }: Song) {
  const sampled = `"${sampleData?.songTitle}"`;
  return {
    player: getPlayerPlatformName(),
    title: `"${title}"`,
    sampled,
    sample: `${sampled} by ${sampleData?.artistName}`,
  };
}

const post = (outlet: Outlet, text: string, stats: ChirpStats) => postOfOthers(outlet, text, { stats });
