/*
 * Offers things that a player could do in the app, for tests to try out. Each entry picks its
 * details at random and returns what the act is about, its price and a `tap` that carries it out,
 * or nothing if the act isn't possible now. The career and the draft stay untouched until `tap` is
 * called.
 */
import { type Ideas, songThatIsOut } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { deleteAllClips, saveTikTokBio } from './account';
import { campaignPrice, runTikTokCampaign, TIERS, type Tier } from './campaign/campaign';
import { CONCEPTS, type Concept, LENGTHS, STYLES, type Style } from './making/directions.data';
import { draft, newClip, type PostStyle } from './making/draft';
import { CLIP, publishTikTok } from './making/publish';
import { clipAudioSongs } from './making/sounds';

const STYLES_OF_POST: readonly PostStyle[] = ['trend', 'promote', 'duet'];

export const choices: Ideas = {
  'post a clip': () => {
    // One clip in five is made without a song on purpose.
    const song = chance(0.8) ? pick(clipAudioSongs()) : undefined;
    const clip = {
      ...newClip(song?.id),
      caption: pick(['', 'Who is up? #fyp #night', 'Soundcheck'])!,
      cover: picture(),
      style: pick(STYLES_OF_POST)!,
      concept: pick(Object.keys(CONCEPTS) as Concept[])!,
      visualStyle: pick(Object.keys(STYLES) as Style[])!,
      duration: pick(LENGTHS)!,
    };
    // `publishTikTok` takes the clip from the shared draft, so the draft has to be set right
    // before it.
    const tap = () => {
      draft.set(clip);
      publishTikTok();
    };
    return { on: song?.title, price: CLIP, tap };
  },
  'pay others to film to a song': () => {
    // A song that has had its campaign is passed over, because a second one would be refused.
    const song = songThatIsOut();
    const tier = pick(Object.keys(TIERS) as Tier[])!;
    if (!song || song.tiktokPromoted) return;
    const tap = () => runTikTokCampaign(song.id, tier);
    return { on: song.title, price: campaignPrice(tier), isOnce: true, tap };
  },
  'write a bio on ClipTok': () => ({ tap: () => saveTikTokBio(pick(['', 'New album soon'])!) }),
  'delete all clips': () => chance(0.02) && state.tiktokVideos.length > 0 && { tap: deleteAllClips },
};
